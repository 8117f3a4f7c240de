namespace Vostle;

public sealed class VenomousHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class HolySpiritHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class StunnerHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class TacticalHelper : TraitInstanceHelper;

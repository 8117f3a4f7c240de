namespace Vostle;

public sealed class VaingloryHelper : TraitInstanceHelper;

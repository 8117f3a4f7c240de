namespace Vostle;

public sealed class MBFHelper : TraitInstanceHelper;

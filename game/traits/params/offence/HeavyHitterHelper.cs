namespace Vostle;

public sealed class HeavyHitterHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class MultiHitterHelper : TraitInstanceHelper;

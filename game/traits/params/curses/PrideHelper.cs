namespace Vostle;

public sealed class PrideHelper : TraitInstanceHelper;

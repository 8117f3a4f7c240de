namespace Vostle;

public sealed class GiantKillerHelper : TraitInstanceHelper;

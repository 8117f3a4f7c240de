namespace Vostle;

public sealed class FlipoutHelper : TraitInstanceHelper;

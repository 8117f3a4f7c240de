namespace Vostle;

public sealed class PickNMixHelper : TraitInstanceHelper;

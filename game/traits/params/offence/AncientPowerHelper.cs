namespace Vostle;

public sealed class AncientPowerHelper : TraitInstanceHelper;

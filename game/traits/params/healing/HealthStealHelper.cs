namespace Vostle;

public sealed class HealthStealHelper : TraitInstanceHelper;

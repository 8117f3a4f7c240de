namespace Vostle;

public sealed class DarknessHelper : TraitInstanceHelper;

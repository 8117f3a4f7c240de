namespace Vostle;

public sealed class IntensityHelper : TraitInstanceHelper;

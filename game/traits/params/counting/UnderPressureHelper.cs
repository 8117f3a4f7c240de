namespace Vostle;

public sealed class UnderPressureHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class PhysicalResistanceHelper : TraitInstanceHelper;

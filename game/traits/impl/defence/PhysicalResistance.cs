namespace Vostle;

public sealed class PhysicalResistance : TraitImpl;

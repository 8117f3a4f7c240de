namespace Vostle;

public sealed class HorseEnergy : TraitImpl;

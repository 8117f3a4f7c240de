namespace Vostle;

public sealed class HorseEnergyHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class HeavyWaves : TraitImpl;

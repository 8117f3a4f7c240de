namespace Vostle;

public sealed class HeavyWavesHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class HeavyHitter : TraitImpl;

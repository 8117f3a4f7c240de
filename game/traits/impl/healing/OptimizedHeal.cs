namespace Vostle;

public sealed class OptimizedHeal : TraitImpl;

namespace Vostle;

public sealed class OptimizedSpotter : TraitImpl;

namespace Vostle;

public sealed class Constrictor : TraitImpl;

namespace Vostle;

public sealed class Plunder : TraitImpl;

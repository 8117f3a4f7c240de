namespace Vostle;

public sealed class Polar : TraitImpl;

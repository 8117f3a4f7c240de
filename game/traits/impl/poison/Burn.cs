namespace Vostle;

public sealed class Burn : TraitImpl;

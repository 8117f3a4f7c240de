namespace Vostle;

public sealed class Slime : TraitImpl;

namespace Vostle;

public sealed class Taunt : TraitImpl;

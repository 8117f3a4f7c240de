namespace Vostle;

public sealed class Scavenger : TraitImpl;

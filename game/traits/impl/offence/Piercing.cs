namespace Vostle;

public sealed class Piercing : TraitImpl;

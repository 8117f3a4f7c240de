namespace Vostle;

public sealed class Flurry : TraitImpl;

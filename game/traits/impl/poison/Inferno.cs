namespace Vostle;

public sealed class Inferno : TraitImpl;

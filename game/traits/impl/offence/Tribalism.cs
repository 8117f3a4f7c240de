namespace Vostle;

public sealed class Tribalism : TraitImpl;

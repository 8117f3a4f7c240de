namespace Vostle;

public sealed class Dispell : TraitImpl;

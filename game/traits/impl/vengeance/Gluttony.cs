namespace Vostle;

public sealed class Gluttony : TraitImpl;

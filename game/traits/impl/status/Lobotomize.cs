namespace Vostle;

public sealed class Lobotomize : TraitImpl;

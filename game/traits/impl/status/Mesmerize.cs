namespace Vostle;

public sealed class Mesmerize : TraitImpl;

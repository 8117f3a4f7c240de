namespace Vostle;

public sealed class Avarice : TraitImpl;

namespace Vostle;

public sealed class Vainglory : TraitImpl;

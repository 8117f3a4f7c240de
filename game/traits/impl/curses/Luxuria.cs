namespace Vostle;

public sealed class Luxuria : TraitImpl;

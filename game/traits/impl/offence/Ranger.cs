namespace Vostle;

public sealed class Ranger : TraitImpl;

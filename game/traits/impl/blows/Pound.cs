namespace Vostle;

public sealed class Pound : TraitImpl;

namespace Vostle;

public sealed class Cure : TraitImpl;

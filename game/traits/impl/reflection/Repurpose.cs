namespace Vostle;

public sealed class Repurpose : TraitImpl;

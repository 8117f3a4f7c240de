namespace Vostle;

public sealed class PiercingMagical : TraitImpl;

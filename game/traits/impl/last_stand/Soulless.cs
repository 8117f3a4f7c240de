namespace Vostle;

public sealed class Soulless : TraitImpl;

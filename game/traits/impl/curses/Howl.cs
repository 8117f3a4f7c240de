namespace Vostle;

public sealed class Howl : TraitImpl;

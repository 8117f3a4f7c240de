namespace Vostle;

public sealed class Reap : TraitImpl;

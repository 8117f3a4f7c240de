namespace Vostle;

public sealed class Wail : TraitImpl;

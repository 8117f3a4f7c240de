namespace Vostle;

public sealed class Thief : TraitImpl;

namespace Vostle;

public sealed class Ethereal : TraitImpl;

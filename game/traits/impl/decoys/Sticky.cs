namespace Vostle;

public sealed class Sticky : TraitImpl;

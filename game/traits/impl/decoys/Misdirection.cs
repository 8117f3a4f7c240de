namespace Vostle;

public sealed class Misdirection : TraitImpl;

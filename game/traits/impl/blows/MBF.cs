namespace Vostle;

public sealed class MBF : TraitImpl;

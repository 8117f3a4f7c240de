namespace Vostle;

public sealed class Ectoplasm : TraitImpl;

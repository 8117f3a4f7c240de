namespace Vostle;

public sealed class Haste : TraitImpl;

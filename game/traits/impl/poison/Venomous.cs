namespace Vostle;

public sealed class Venomous : TraitImpl;

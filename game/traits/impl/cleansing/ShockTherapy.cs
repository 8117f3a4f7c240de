namespace Vostle;

public sealed class ShockTherapy : TraitImpl;

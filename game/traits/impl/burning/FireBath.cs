namespace Vostle;

public sealed class FireBath : TraitImpl;

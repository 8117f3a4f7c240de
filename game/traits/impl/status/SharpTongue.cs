namespace Vostle;

public sealed class SharpTongue : TraitImpl;

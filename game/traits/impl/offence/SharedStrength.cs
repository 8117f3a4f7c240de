namespace Vostle;

public sealed class SharedStrength : TraitImpl;

namespace Vostle;

public sealed class Healer : TraitImpl;

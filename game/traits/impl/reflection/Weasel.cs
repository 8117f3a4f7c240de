namespace Vostle;

public sealed class Weasel : TraitImpl;

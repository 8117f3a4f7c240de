namespace Vostle;

public sealed class MultiHitter : TraitImpl;

namespace Vostle;

public sealed class ComboHitter : TraitImpl;

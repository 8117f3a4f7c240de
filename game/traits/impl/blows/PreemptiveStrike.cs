namespace Vostle;

public sealed class PreemptiveStrike : TraitImpl;

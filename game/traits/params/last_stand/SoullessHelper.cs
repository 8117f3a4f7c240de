namespace Vostle;

public sealed class SoullessHelper : TraitInstanceHelper;

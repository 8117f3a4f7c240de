namespace Vostle;

public sealed class StrangeMagicHelper : TraitInstanceHelper;

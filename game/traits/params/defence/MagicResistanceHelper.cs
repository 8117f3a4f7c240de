namespace Vostle;

public sealed class MagicResistanceHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class MagicArmorHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class BlowbackHelper : TraitInstanceHelper;

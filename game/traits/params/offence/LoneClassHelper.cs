namespace Vostle;

public sealed class LoneClassHelper : TraitInstanceHelper;

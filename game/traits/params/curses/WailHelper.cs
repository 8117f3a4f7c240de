namespace Vostle;

public sealed class WailHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class StickyHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class TribalismHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class ResurrectionHelper : TraitInstanceHelper;

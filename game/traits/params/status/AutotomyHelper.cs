namespace Vostle;

public sealed class AutotomyHelper : TraitInstanceHelper;

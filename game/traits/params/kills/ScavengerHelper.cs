namespace Vostle;

public sealed class ScavengerHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class DistractionHelper : TraitInstanceHelper;

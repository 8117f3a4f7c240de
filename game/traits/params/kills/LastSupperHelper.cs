namespace Vostle;

public sealed class LastSupperHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class LiberalitasHelper : TraitInstanceHelper;

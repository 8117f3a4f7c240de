namespace Vostle;

public sealed class MesmerizeHelper : TraitInstanceHelper;

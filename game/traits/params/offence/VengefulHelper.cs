namespace Vostle;

public sealed class VengefulHelper : TraitInstanceHelper;

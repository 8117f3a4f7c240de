namespace Vostle;

public sealed class DeflectHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class VitaMachinaHelper : TraitInstanceHelper;

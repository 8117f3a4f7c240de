namespace Vostle;

public sealed class CasusBelliHelper : TraitInstanceHelper;

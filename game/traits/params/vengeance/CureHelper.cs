namespace Vostle;

public sealed class CureHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class VoodooHelper : TraitInstanceHelper;

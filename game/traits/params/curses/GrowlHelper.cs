namespace Vostle;

public sealed class GrowlHelper : TraitInstanceHelper;

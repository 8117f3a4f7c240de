namespace Vostle;

public sealed class WeaselHelper : TraitInstanceHelper;

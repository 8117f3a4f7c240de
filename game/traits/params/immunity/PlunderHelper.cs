namespace Vostle;

public sealed class PlunderHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class PoundHelper : TraitInstanceHelper;

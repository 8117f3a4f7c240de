namespace Vostle;

public sealed class ElitistHelper : TraitInstanceHelper;

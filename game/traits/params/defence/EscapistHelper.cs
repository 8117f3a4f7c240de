namespace Vostle;

public sealed class EscapistHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class BeastTamerHelper : TraitInstanceHelper;

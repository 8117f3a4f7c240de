namespace Vostle;

public sealed class MercilessHelper : TraitInstanceHelper;

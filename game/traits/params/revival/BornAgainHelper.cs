namespace Vostle;

public sealed class BornAgainHelper : TraitInstanceHelper;

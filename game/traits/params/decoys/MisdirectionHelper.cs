namespace Vostle;

public sealed class MisdirectionHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class HowlHelper : TraitInstanceHelper;

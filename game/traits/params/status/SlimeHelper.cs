namespace Vostle;

public sealed class SlimeHelper : TraitInstanceHelper;

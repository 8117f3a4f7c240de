namespace Vostle;

public sealed class LuxuriaHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class PolarHelper : TraitInstanceHelper;

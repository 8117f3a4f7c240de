namespace Vostle;

public sealed class SuperbiaHelper : TraitInstanceHelper;

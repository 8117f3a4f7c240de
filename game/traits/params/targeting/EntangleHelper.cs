namespace Vostle;

public sealed class EntangleHelper : TraitInstanceHelper;

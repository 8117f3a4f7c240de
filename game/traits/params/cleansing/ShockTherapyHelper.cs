namespace Vostle;

public sealed class ShockTherapyHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class DivineInspirationHelper : TraitInstanceHelper;

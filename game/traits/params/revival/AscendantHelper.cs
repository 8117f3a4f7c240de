namespace Vostle;

public sealed class AscendantHelper : TraitInstanceHelper;

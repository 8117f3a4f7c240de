namespace Vostle;

public sealed class DispellHelper : TraitInstanceHelper;

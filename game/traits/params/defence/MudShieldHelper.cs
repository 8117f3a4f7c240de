namespace Vostle;

public sealed class MudShieldHelper : TraitInstanceHelper;

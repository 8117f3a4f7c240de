namespace Vostle;

public sealed class MudShield : TraitImpl;

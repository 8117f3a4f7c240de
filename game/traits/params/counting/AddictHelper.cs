namespace Vostle;

public sealed class AddictHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class LastLaughHelper : TraitInstanceHelper;

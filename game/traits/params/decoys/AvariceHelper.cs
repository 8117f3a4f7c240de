namespace Vostle;

public sealed class AvariceHelper : TraitInstanceHelper;

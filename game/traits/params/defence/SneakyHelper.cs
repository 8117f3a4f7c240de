namespace Vostle;

public sealed class SneakyHelper : TraitInstanceHelper;

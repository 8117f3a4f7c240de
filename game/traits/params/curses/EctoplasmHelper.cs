namespace Vostle;

public sealed class EctoplasmHelper : TraitInstanceHelper;

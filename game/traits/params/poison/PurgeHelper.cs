namespace Vostle;

public sealed class PurgeHelper : TraitInstanceHelper;

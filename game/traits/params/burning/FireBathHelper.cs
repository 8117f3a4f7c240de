namespace Vostle;

public sealed class FireBathHelper : TraitInstanceHelper;

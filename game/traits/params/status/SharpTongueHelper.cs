namespace Vostle;

public sealed class SharpTongueHelper : TraitInstanceHelper;

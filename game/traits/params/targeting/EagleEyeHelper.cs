namespace Vostle;

public sealed class EagleEyeHelper : TraitInstanceHelper;

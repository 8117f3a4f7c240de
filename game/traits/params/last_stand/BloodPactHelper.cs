namespace Vostle;

public sealed class BloodPactHelper : TraitInstanceHelper;

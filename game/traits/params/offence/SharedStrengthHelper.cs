namespace Vostle;

public sealed class SharedStrengthHelper : TraitInstanceHelper;

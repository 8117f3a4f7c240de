namespace Vostle;

public sealed class SineAnimaHelper : TraitInstanceHelper;

namespace Vostle;

public sealed class SineAnima : TraitImpl;

namespace Vostle;

public sealed class Overwhelm : TraitImpl;

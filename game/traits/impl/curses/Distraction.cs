namespace Vostle;

public sealed class Distraction : TraitImpl;

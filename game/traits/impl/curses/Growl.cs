namespace Vostle;

public sealed class Growl : TraitImpl;

namespace Vostle;

public sealed class Escapist : TraitImpl;

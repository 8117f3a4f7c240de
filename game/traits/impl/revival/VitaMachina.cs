namespace Vostle;

public sealed class VitaMachina : TraitImpl;

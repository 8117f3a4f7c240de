namespace Vostle;

public sealed class AncientPower : TraitImpl;

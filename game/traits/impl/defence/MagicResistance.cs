namespace Vostle;

public sealed class MagicResistance : TraitImpl;

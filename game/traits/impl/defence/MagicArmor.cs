namespace Vostle;

public sealed class MagicArmor : TraitImpl;

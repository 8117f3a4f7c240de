namespace Vostle;

/// <summary>The party's warriors deal magical damage, too.</summary>
public sealed class AncientPower() : AddedDamage(CharacterClass.WARRIOR, DamageType.MAGICAL);

public sealed class AncientPowerHelper : AddedDamageHelper;

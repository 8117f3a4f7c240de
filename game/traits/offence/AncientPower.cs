namespace Vostle;

/// <summary>Warriors strike with magic besides.</summary>
public sealed class AncientPower() : AddedDamage(CharacterClass.WARRIOR, DamageType.MAGICAL);

public sealed class AncientPowerHelper : AddedDamageHelper;

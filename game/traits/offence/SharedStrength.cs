namespace Vostle;

/// <summary>Mages strike with strength besides.</summary>
public sealed class SharedStrength() : AddedDamage(CharacterClass.MAGE, DamageType.PHYSICAL);

public sealed class SharedStrengthHelper : AddedDamageHelper;

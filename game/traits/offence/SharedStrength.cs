namespace Vostle;

/// <summary>The party's mages deal physical damage, too.</summary>
public sealed class SharedStrength() : AddedDamage(CharacterClass.MAGE, DamageType.PHYSICAL);

public sealed class SharedStrengthHelper : AddedDamageHelper;

namespace Vostle;

/// <summary>Saved: a monster that a tutorial or an event wants to appear next.</summary>
public sealed class ForcedSpawnDef
{
    public CharacterPersonality character_id = CharacterPersonality.NONE;
    public CharacterRarity rarity = CharacterRarity.NONE;
}

namespace Vostle;

/// <summary>A world that opens for some days.</summary>
public sealed record AetherEventDef(
    string event_id, WorldID world_id, CharacterPersonality boss_reward, HouseAdDef house_ad_def, IReadOnlyList<CharacterPersonality> monsters);

namespace Vostle;

/// <summary>A world that opens for some days.</summary>
/// <param name="boss_reward">Comes along when a boss there is beaten.</param>
/// <param name="monsters">Who lives there.</param>
public sealed record AetherEventDef(
    string event_id, WorldID world_id, CharacterPersonality boss_reward, HouseAdDef house_ad_def, IReadOnlyList<CharacterPersonality> monsters);

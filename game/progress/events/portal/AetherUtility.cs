/*
 * Builds a portal event's definition and its ad in one step. The ad starts with the bare event_id;
 * EventHost.ShowAd puts the entry's instance_id into the copy it adds.
 */
using Engine;

namespace Vostle;

public static class AetherUtility
{
    private const int priority = 5;

    public static AetherEventDef CreateEventDef(
        string event_id, WorldID world_id, CharacterPersonality boss_personality, IReadOnlyList<CharacterPersonality> monsters, Template ad_fab) =>
        new(event_id, world_id, boss_personality, EventHost.MakeAd(event_id, ad_fab, priority), monsters);
}

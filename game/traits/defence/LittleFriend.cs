/*
 * Adds to the avoid chance of characters whose personality is on a fixed list.
 */
namespace Vostle;

/// <summary>Carnival folk in its party avoid more hits.</summary>
public sealed class LittleFriend : TraitImpl
{
    private static readonly CharacterPersonality[] affected_personalities =
    [
        CharacterPersonality.MONKEY, CharacterPersonality.CLOWN, CharacterPersonality.ACROBAT, CharacterPersonality.JUGGLER, CharacterPersonality.LION,
        CharacterPersonality.MASCOT, CharacterPersonality.RINGMASTER, CharacterPersonality.RINGMISTRESS, CharacterPersonality.JACK_IN_THE_BOX,
    ];

    /// <summary>
    /// Only the personality is checked, so the holder gains too if its own is listed, and gets 0 if
    /// it isn't.
    /// </summary>
    public override float GetAvoidChance(CharacterInstance interrogator) =>
        affected_personalities.Contains(interrogator.def.personality) ? GetHelper<LittleFriendHelper>().GetAvoidChanceMultiplier(instance) : 0;
}

public sealed class LittleFriendHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}

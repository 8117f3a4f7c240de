/*
 * Draws a random member of the victim's own party on each call, possibly the victim itself.
 * Without a party, or once finished, it gives no targets.
 */
using Engine;

namespace Vostle;

/// <summary>The victim strikes anybody of its own party.</summary>
public sealed class StuporEffect(double duration, WorldCharacter? damage_dealer, TraitID causative_trait)
    : BefuddledEffect(duration, damage_dealer, causative_trait)
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        if (IsFinished() || world_character.party is not { members.Count: > 0 } own) return [];
        return [own.members[EngineRandom.Range(0, own.members.Count)].instance];
    }
}

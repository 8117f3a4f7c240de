/*
 * Until it finishes, the effect names the victim's own instance as the only target, whatever party
 * is passed in.
 */
namespace Vostle;

/// <summary>The victim strikes itself.</summary>
public sealed class ConfuseEffect(double duration, WorldCharacter? damage_dealer, TraitID causative_trait)
    : BefuddledEffect(duration, damage_dealer, causative_trait)
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party) => IsFinished() ? [] : [world_character.instance];
}

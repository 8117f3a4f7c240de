/*
 * Supplies PartyCurse with a chance and with two effects, blindness and deafness, both timed by
 * the same helper method.
 */
namespace Vostle;

/// <summary>Turns the heads of a whole party: blind and deaf.</summary>
public sealed class Luxuria : PartyCurse
{
    private LuxuriaHelper Helper => GetHelper<LuxuriaHelper>();

    protected override bool NeedsHit => true;

    /// <summary>
    /// The target plays no part, so bosses face the same chance as others.
    /// </summary>
    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer)
    {
        victim.AddEffect(new BlindEffect(Helper.GetDuration(instance), TraitID.LUXURIA), dealer);
        victim.AddEffect(new DeafEffect(Helper.GetDuration(instance), TraitID.LUXURIA), dealer);
    }
}

/*
 * Targets the living enemies whose tribe is on the helper's list, at the price of weaker blows
 * against them. It keeps the default bleed condition, so a wound depends on the 0.1 roll and not
 * on who was chosen.
 */
namespace Vostle;

/// <summary>Strikes all enemies of its favourite tribes.</summary>
public sealed class Cannibal : ChoosyBleeder<CannibalHelper>
{
    private bool Likes(CharacterInstance victim) => GetHelper<CannibalHelper>().GetAffectedTribes(instance).Contains(victim.def.tribe);

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // A missing party counts as 0. With fewer than two living enemies it makes no choice, and
        // the cache stays empty.
        if (count < 2) return [];
        var tasty = Enumerable.Range(0, count).Where(i => Likes(world.GetWorldCharacter(party!.GetIthLivingMember(i, world))!.instance));
        return TraitImplUtils.GetTargetsAt(tasty, party!, party_idx_cache, world);
    }

    /// <summary>
    /// Only the owner's blows against a favourite tribe get the 0.6 factor; other victims, and
    /// other attackers, give 1.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        Likes(victim) ? base.GetDamageBoost(damage, subject, victim) : 1;
}

public sealed class CannibalHelper : ChoosyBleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.6f;

    /// <summary>
    /// Two groups of tastes share this helper: BAD_HUG has its own pair of tribes, and any other
    /// trait id gets beasts and undead.
    /// </summary>
    public IReadOnlyList<CharacterTribe> GetAffectedTribes(TraitInstance instance) =>
        instance.trait_id == TraitID.BAD_HUG ? [CharacterTribe.HUMAN, CharacterTribe.DEMON] : [CharacterTribe.BEAST, CharacterTribe.UNDEAD];
}

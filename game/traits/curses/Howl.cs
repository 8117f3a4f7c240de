/*
 * Weakens the target's whole party through PartyCurse, with a fixed chance against bosses.
 */
namespace Vostle;

/// <summary>Scares a whole party, which then strikes only half as hard.</summary>
public sealed class Howl : PartyCurse
{
    private const float boss_chance = 0.1f;

    /// <summary>
    /// PartyCurse asks this only for the first target, so a boss there sets the chance for its
    /// whole party.
    /// </summary>
    protected override float GetChance(CharacterInstance target) => target.def.is_boss ? boss_chance : base.GetChance(target);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new WeakenEffect(Duration, GetHelper<HowlHelper>().GetAmount(instance), TraitID.HOWL), dealer);
}

public sealed class HowlHelper : WeakeningHelper
{
    public override float GetAmount(TraitInstance instance) => 0.5f;

    public override float GetDuration(TraitInstance instance) => 4;
}

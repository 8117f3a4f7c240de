namespace Vostle;

/// <summary>Scares a whole party, which then strikes only half as hard.</summary>
public sealed class Howl : PartyCurse
{
    private const float boss_chance = 0.1f;

    private HowlHelper Helper => GetHelper<HowlHelper>();

    protected override float GetChance(CharacterInstance target) => target.def.is_boss ? boss_chance : Helper.GetChance(instance);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new WeakenEffect(Helper.GetDuration(instance), Helper.GetMultiplier(instance), TraitID.HOWL), dealer);
}

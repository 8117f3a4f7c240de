namespace Vostle;

/// <summary>Makes a whole party so sad that it heals less.</summary>
public sealed class Wail : PartyCurse
{
    private WailHelper Helper => GetHelper<WailHelper>();

    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new DemoralizeEffect(Helper.GetDuration(instance), Helper.GetAmount(instance), TraitID.WAIL), dealer);
}

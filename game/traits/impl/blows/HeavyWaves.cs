namespace Vostle;

/// <summary>Floods a whole party, which then hears no blow coming.</summary>
public sealed class HeavyWaves : Splasher
{
    protected override void Trouble(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new DeafEffect(GetHelper<HeavyWavesHelper>().GetDuration(instance), TraitID.HEAVY_WAVES), dealer);
}

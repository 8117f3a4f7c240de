/*
 * Builds on Splasher, which rolls, picks the party and deals the damage; this adds the deafness
 * and the numbers.
 */
namespace Vostle;

/// <summary>Floods a whole party and deafens it: for some seconds it can't avoid a hit.</summary>
public sealed class HeavyWaves : Splasher
{
    /// <summary>
    /// Called for each victim right after its splash damage.
    /// </summary>
    protected override void Trouble(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new DeafEffect(GetHelper<HeavyWavesHelper>().GetDuration(instance), TraitID.HEAVY_WAVES), dealer);
}

public sealed class HeavyWavesHelper : SplashHelper
{
    /// <summary>
    /// A factor, not an amount: a blow of 100 splashes 300 on each victim.
    /// </summary>
    public override float GetDamageMulti(TraitInstance instance) => 3;

    public float GetDuration(TraitInstance instance) => 4;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}

/*
 * Draws attacks to its holder by the roll in Bait, which raises aggro only while the holder stands
 * behind the leader. The resistances and the refusal of effects don't depend on that position.
 */
namespace Vostle;

/// <summary>Draws the eyes of the enemies, shields its party, and nothing takes hold of it.</summary>
public sealed class Shimmer : Bait
{
    protected override float GetChance() => GetHelper<ShimmerHelper>().GetTauntChance(instance);

    /// <summary>
    /// The interrogator is not compared with the holder, so companions get the same 0.25.
    /// </summary>
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<ShimmerHelper>().GetResistance(instance);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<ShimmerHelper>().GetResistance(instance);

    /// <summary>
    /// The effect is not looked at, so helpful ones are refused like harmful ones.
    /// </summary>
    public override bool GetCanBeAfflictedBy(StatusEffect effect) => false;
}

public sealed class ShimmerHelper : TraitInstanceHelper
{
    public float GetTauntChance(TraitInstance instance) => 0.3f;

    public float GetResistance(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetTauntChance(instance)),
    };
}

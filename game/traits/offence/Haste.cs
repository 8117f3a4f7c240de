/*
 * Multiplies the carrier's attack speed by the helper's factor and hands back anybody else's
 * unchanged.
 */
namespace Vostle;

/// <summary>Swings faster.</summary>
public sealed class Haste : TraitImpl
{
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) =>
        subject == character ? speed * GetHelper<HasteHelper>().GetSpeedMulti(instance) : speed;
}

public sealed class HasteHelper : TraitInstanceHelper
{
    public float GetSpeedMulti(TraitInstance instance) => GetAbilityFloat(0.01f, instance) + 1.1f;

    /// <summary>
    /// Takes 1 off so that the text names only the gain: a factor of 1.1 becomes 0.1.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount_percent"] = TraitDescriptionFormat.Percent(GetSpeedMulti(instance) - 1) };
}

/*
 * Stuns attackers who land a plain hit on the owner. Thorny decides when; this class supplies the
 * chance and the effect, both read from the helper.
 */
namespace Vostle;

/// <summary>Whoever strikes it may get stuck.</summary>
public sealed class Gluttony : Thorny
{
    private GluttonyHelper Helper => GetHelper<GluttonyHelper>();

    protected override float GetChance() => Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new StunEffect(Helper.GetDuration(instance), TraitID.GLUTTONY);
}

public sealed class GluttonyHelper : TraitInstanceHelper
{
    /// <summary>
    /// There is no fixed part, so the chance rests wholly on the ability term.
    /// </summary>
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.0075f, instance);

    public float GetDuration(TraitInstance instance) => 4;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance) + "s",
    };
}

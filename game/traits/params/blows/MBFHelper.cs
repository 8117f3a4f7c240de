/*
 * Supplies a threefold damage factor and an hp boost of 0.15, with the chance of 0.2 inherited
 * from SplashHelper.
 */
namespace Vostle;

public sealed class MBFHelper : SplashHelper
{
    public override float GetDamageMulti(TraitInstance instance) => 3;

    public float GetHPBoost(TraitInstance instance) => 0.15f;

    /// <summary>
    /// Builds the whole set itself, chance included.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)),
    };
}

/*
 * Supplies a twofold damage factor and a stun duration of 2; the chance of 0.2 comes from
 * SplashHelper.
 */
namespace Vostle;

public sealed class PoundHelper : SplashHelper
{
    public override float GetDamageMulti(TraitInstance instance) => 2;

    public float GetStunDuration(TraitInstance instance) => 2;

    /// <summary>
    /// The duration key holds the stun's length, written as a plain number.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["duration"] = GetStunDuration(instance).ToString(),
    };
}

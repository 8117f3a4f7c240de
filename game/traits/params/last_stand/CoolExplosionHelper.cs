/*
 * Fixed interval, stun time and pact multiplier, got without an instance.
 */
namespace Vostle;

public sealed class CoolExplosionHelper : TraitInstanceHelper
{
    public int GetExplosionInterval() => 10;

    public float GetStunDuration() => 2;

    public float GetPactMultiplier() => 0.25f;

    /// <summary>
    /// The instance and subject are not read here, so the text is the same for each trait holder.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["interval"] = GetExplosionInterval().ToString(),
        ["duration"] = GetStunDuration().ToString(),
        ["pact_percent"] = TraitDescriptionFormat.Percent(GetPactMultiplier()),
    };
}

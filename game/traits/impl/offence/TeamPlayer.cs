/*
 * Returns the helper's multiplier for whichever character strikes, whoever the victim is.
 */
namespace Vostle;

/// <summary>Its whole party strikes harder.</summary>
public sealed class TeamPlayer : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        GetHelper<TeamPlayerHelper>().GetDamageMultiplier(instance);
}

/*
 * Puts a MisfortuneEffect on the first target of a hit that landed, with the helper's duration and
 * two multipliers. One multiplier is for hits during the effect, the other for the cost at its
 * end.
 */
namespace Vostle;

/// <summary>May bring misfortune on whom it strikes: all hits on the victim are worse for some seconds.</summary>
public sealed class Fortuna : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<FortunaHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        // The victim must still be in the world and belong to a party, and the owner needs a body,
        // as the effect keeps it as the dealer. This is tested after the roll.
        if (world.GetWorldCharacter(targets[0].id) is not { party: not null } victim || Body is not { } dealer) return;
        // The expiry multiplier is passed as it is, without the damage multiplier worked in.
        var misfortune = new MisfortuneEffect(
            helper.GetDuration(instance), helper.GetDamageMultiplier(instance), helper.GetExpiryMultiplier(instance), dealer, TraitID.FORTUNA);
        victim.AddEffect(misfortune, dealer);
        NoteProc();
    }
}

public sealed class FortunaHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 5;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    /// <summary>The part of the victim's health that the end costs, before the misfortune doubles it.</summary>
    public float GetExpiryMultiplier(TraitInstance instance) => 0.2f;

    /// <summary>
    /// The cost at the end is described as the product of both multipliers: 2 * 0.2 = 0.4 of the
    /// victim's health.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["expiry_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance) * GetExpiryMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}

/*
 * Gives each attack a chance to kill its first target outright, on top of what StreakTrait does,
 * and makes the holder pay with a negative resistance to both kinds of damage. VaingloryHelper
 * holds the numbers for the trait as well as for its description, so a change there reaches both.
 */
namespace Vostle;

/// <summary>May kill a new enemy at once, and strikes harder with every kill. Hits do it twice the harm.</summary>
public sealed class Vainglory : StreakTrait
{
    private readonly InstantKill instant_kill = new();

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Only the first target is tried, and NoteProc runs only when the try succeeds.
        if (instant_kill.Try(Body, targets[0], take_dmg_res, GetHelper<VaingloryHelper>().GetInstaKillChance(instance))) NoteProc();
    }

    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<VaingloryHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Follows the physical value, so a change there changes both.
    /// </summary>
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);
}

public sealed class VaingloryHelper : StreakHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.2f;

    public override float GetDamageMultiCap(TraitInstance instance) => 4;

    public override float GetDuration(TraitInstance instance) => 10;

    public float GetInstaKillChance(TraitInstance instance) => 0.15f;

    /// <summary>
    /// Below zero means more harm, not less. The description negates it, so that -1 is shown as an
    /// increase of 1.
    /// </summary>
    public float GetResistance(TraitInstance instance) => -1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["damage_cap_percent"] = TraitDescriptionFormat.Boost(GetDamageMultiCap(instance)),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["incoming_damage_increase"] = TraitDescriptionFormat.Percent(-GetResistance(instance)),
    };
}

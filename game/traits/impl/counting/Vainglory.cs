/*
 * Adds a chance of an instant kill to StreakTrait, tried on the first target only, and notes a
 * proc when InstantKill reports success.
 */
namespace Vostle;

/// <summary>Kills new enemies at once, and boasts of it. That leaves it open to their blows.</summary>
public sealed class Vainglory : StreakTrait
{
    private readonly InstantKill instant_kill = new();

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (instant_kill.Try(Body, targets[0], take_dmg_res, GetHelper<VaingloryHelper>().GetInstaKillChance(instance))) NoteProc();
    }

    /// <summary>
    /// Answers only for the owner, as anyone else asked about gets 0.
    /// </summary>
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<VaingloryHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Shares the physical value, so a change there alters both.
    /// </summary>
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);
}

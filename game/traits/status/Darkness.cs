/*
 * Gives each target of a hit that landed its own chance of being blinded.
 */
namespace Vostle;

/// <summary>Blinds whom it hits.</summary>
public sealed class Darkness : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // There is one response for the whole attack, so an avoided or missing one spares all
        // targets.
        if (take_dmg_res is not { did_avoid: false }) return;
        var helper = GetHelper<DarknessHelper>();
        foreach (var target in targets)
        {
            // Each target gets a separate roll, so one attack may blind several, with a proc noted
            // for each.
            if (world.GetWorldCharacter(target.id) is not { } victim || !Roll(helper.GetChance(instance))) continue;
            NoteProc();
            victim.AddEffect(new BlindEffect(helper.GetDuration(instance), TraitID.DARKNESS), Body);
        }
    }
}

public sealed class DarknessHelper : TroubleHelper
{
    public override float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);
}

/*
 * Splashes a share of the hit onto the first target's whole party by chance, then stuns the
 * survivors of one class. Init picks that class from the trait's id, so one type serves more than
 * one trait.
 */
namespace Vostle;

/// <summary>Shakes a whole party, and stuns either its mages or its warriors.</summary>
public sealed class Pound : TraitImpl
{
    public CharacterClass affected_class;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Any id other than POUND ends up stunning warriors.
        affected_class = instance.trait_id == TraitID.POUND ? CharacterClass.MAGE : CharacterClass.WARRIOR;
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<PoundHelper>();
        if (!Roll(helper.GetChance(instance)) || GetPartyOf(targets[0]) is not { Count: > 0 } enemies) return;
        NoteProc();
        var dealer = Body;
        foreach (var enemy in enemies)
        {
            TraitImplUtils.Splash(enemy, damage, helper.GetDamageMulti(instance), instance.trait_id, dealer);
            // Checked after the splash, so an enemy killed by it gets no stun.
            if (enemy.IsAlive() && enemy.instance.def.@class == affected_class)
                enemy.AddEffect(new StunEffect(helper.GetStunDuration(instance), instance.trait_id), dealer);
        }
    }
}

namespace Vostle;

/// <summary>Floods a whole party, which then hears no blow coming.</summary>
public sealed class HeavyWaves : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<HeavyWavesHelper>();
        if (!Roll(helper.GetChance(instance)) || GetPartyOf(targets[0]) is not { Count: > 0 } enemies) return;
        NoteProc();
        var dealer = Body;
        foreach (var enemy in enemies)
        {
            TraitImplUtils.Splash(enemy, damage, helper.GetDamageMulti(instance), TraitID.HEAVY_WAVES, dealer);
            if (enemy.IsAlive()) enemy.AddEffect(new DeafEffect(helper.GetDuration(instance), TraitID.HEAVY_WAVES), dealer);
        }
    }
}

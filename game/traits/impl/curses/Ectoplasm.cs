/*
 * After a landed hit, one roll decides whether a random part of the first target's party gets an
 * EctoplasmEffect built from the helper's numbers.
 */
using Engine;

namespace Vostle;

/// <summary>Slimes some of a party, who feed its own party then.</summary>
public sealed class Ectoplasm : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<EctoplasmHelper>();
        // A missing response counts like an avoided hit: both end here, before the roll.
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        var enemies = GetPartyOf(targets[0]);
        if (enemies.Count == 0) return;
        Util.Shuffle(enemies);
        var dealer = Body;
        // Taking from the shuffled list picks at random; of 3 enemies, 1 to 3 are slimed.
        foreach (var enemy in enemies.Take(EngineRandom.Range(1, enemies.Count + 1)))
            enemy.AddEffect(MakeEffect(helper, dealer), dealer);
        NoteProc();
    }

    private EctoplasmEffect MakeEffect(EctoplasmHelper helper, WorldCharacter? dealer) => new(
        helper.GetDuration(instance), helper.GetTimeBetweenStabs(instance), helper.GetDrainMulti(instance), helper.GetHealMulti(instance),
        helper.GetSpeedMulti(instance), dealer, TraitID.ECTOPLASM);
}

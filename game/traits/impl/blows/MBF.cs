/*
 * Sometimes splashes a share of the hit onto random members of the first target's party, and
 * separately raises HP through GetHPBoost.
 */
using Engine;

namespace Vostle;

/// <summary>Jumps at several enemies. Its friends feel better with it around.</summary>
public sealed class MBF : TraitImpl
{
    private const int fewest_victims = 2;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<MBFHelper>();
        if (!Roll(helper.GetChance(instance)) || GetPartyOf(targets[0]) is not { Count: > 0 } enemies) return;
        NoteProc();
        // A single enemy gives a count of 1 without a draw, while five enemies draw with the
        // bounds 2 and 6.
        int count = enemies.Count < fewest_victims ? enemies.Count : EngineRandom.Range(fewest_victims, enemies.Count + 1);
        // Shuffled so that Take picks random enemies and not the front ones.
        Util.Shuffle(enemies);
        foreach (var enemy in enemies.Take(count)) TraitImplUtils.Splash(enemy, damage, helper.GetDamageMulti(instance), TraitID.MBF, Body);
    }

    public override float GetHPBoost(CharacterInstance subject) => 1 + GetHelper<MBFHelper>().GetHPBoost(instance);
}

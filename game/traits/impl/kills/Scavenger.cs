/*
 * When an enemy dies, heals the wounded bearer by a share of its own maximum HP.
 */
namespace Vostle;

/// <summary>Eats from whatever its party kills.</summary>
public sealed class Scavenger : TraitImpl
{
    public override void OnEnemyPartyMemberDie(CharacterInstance victim)
    {
        // At full health nothing happens, not even NoteProc.
        if (character.hp >= character.max_hp || Body is not { } owner) return;
        owner.TakeHeal((long)(GetHelper<ScavengerHelper>().GetHealAmount(instance) * owner.GetMaxHP()), TraitID.SCAVENGER, owner);
        NoteProc();
    }
}

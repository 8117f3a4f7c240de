namespace Vostle;

/// <summary>An attack that may trouble the whole party of whom it strikes.</summary>
public abstract class PartyCurse : TraitImpl
{
    /// <summary>Whether the blow has to land. Cries are heard also when it misses.</summary>
    protected virtual bool NeedsHit => false;

    protected float Duration => GetHelper<TroubleHelper>().GetDuration(instance);

    protected virtual float GetChance(CharacterInstance target) => GetHelper<TroubleHelper>().GetChance(instance);

    protected abstract void Curse(WorldCharacter victim, WorldCharacter? dealer);

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (NeedsHit && take_dmg_res is not { did_avoid: false } || !Roll(GetChance(targets[0]))) return;
        NoteProc();
        var dealer = Body;
        foreach (var enemy in GetPartyOf(targets[0])) Curse(enemy, dealer);
    }
}

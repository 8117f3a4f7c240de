using Engine;

namespace Vostle;

/// <summary>Its killer pays a share of its own health.</summary>
public abstract class LastBlow : TraitImpl
{
    /// <summary>In seconds.</summary>
    private const float delay = 0.01f;

    private WorldCharacter? last_damage_dealer;

    /// <summary>The part of its health that the killer pays; a boss pays half.</summary>
    protected abstract float GetShare();

    protected abstract Damage MakeDamage(float amount);

    /// <summary>To be called for every hit that lands.</summary>
    protected void NoteDealer(WorldCharacter? from_who)
    {
        if (character.hp <= 0 && !last_damage_dealer.Exists() && from_who?.IsAlive() == true) last_damage_dealer = from_who;
    }

    /// <summary>The killer is known only when the deadly hit has ended: hence the delay.</summary>
    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim == character) Tweens.Later(delay, StrikeKiller).Real();
    }

    private void StrikeKiller()
    {
        if (last_damage_dealer.OrNone() is not { } killer) return;
        NoteProc();
        var damage = MakeDamage(killer.GetMaxHP() * (killer.IsBoss() ? GetShare() / 2 : GetShare()));
        damage.traits.Add(instance.trait_id);
        killer.TakeDamage(damage, false, false, null);
    }
}

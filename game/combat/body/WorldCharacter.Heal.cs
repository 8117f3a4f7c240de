/*
 * Restores health and credits the healer. TakeHeal sends the heal through the target's effects,
 * converts it from boosted to stored points, and caps it at what is missing.
 */
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    public void Heal(WorldCharacter target, long heals, TraitID causative_trait) => target.TakeHeal(heals, causative_trait, this);

    /// <summary>The number shows the whole heal, the healer is credited with what was missing.</summary>
    public void TakeHeal(long heals, TraitID causative_trait, WorldCharacter? from_who)
    {
        // The dead can't be healed back to life here.
        if (instance.hp <= 0 || heals < 0 || has_died) return;
        float shown = ApplyIncomingHealFilter(heals);
        // A heal of 30 with a boost of 1.5 is worth 20 stored points. If only 12 are missing, 12
        // are restored and credited, while the number shows 30.
        long restored = Math.Min((long)(shown / GetTraitHPBoost()), instance.max_hp - instance.hp);
        // At full health there is neither a number nor credit.
        if (restored <= 0) return;
        instance.hp += restored;
        var number = new Damage(shown, DamageType.NONE, DamageElement.NONE);
        if (causative_trait != TraitID.NONE) number.traits.Add(causative_trait);
        QueueText(number, false, false, true, false, false, from_who);
        from_who.OrNone()?.AttributeHeal(restored);
    }

    public long ApplyIncomingHealFilter(long heal)
    {
        foreach (var effect in active_effects) heal = effect.IncomingHealFilter(heal);
        return heal;
    }

    /// <summary>Notes a heal that it gave.</summary>
    public void AttributeHeal(long heal) => heal_history.Add(new(Clock.RealNow, new(heal, DamageType.NONE, DamageElement.NONE)));
}

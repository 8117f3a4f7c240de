using Engine;

namespace Vostle;

/// <summary>With every attack it hands out a heal along the party, until it is used up. Its own blows suffer from that.</summary>
public abstract class SharedHealer : TraitImpl
{
    protected virtual bool Helps(CharacterInstance member) => true;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (Body is not { party: { } party } healer) return;
        long budget = GetHelper<HealBonusHelper>().GetHealBonus(instance, character);
        using var all = Snapshot.Of(party.GetViewMembers());
        foreach (var member in all)
        {
            if (!Helps(member.instance)) continue;
            long missing = member.GetMaxHP() - member.GetHP();
            if (budget < missing)
            {
                healer.Heal(member, budget, instance.trait_id);
                return;
            }
            if (missing <= 0) continue;
            healer.Heal(member, missing, instance.trait_id);
            budget -= missing;
        }
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<HealBonusHelper>().GetDamageMultiplier(instance) : 1;
}

/// <summary>Heals with intelligence: a tenth of what it is worth at level 1, all of it at level 20.</summary>
public abstract class HealBonusHelper : TraitInstanceHelper
{
    public override long GetHealBonus(TraitInstance trait, CharacterInstance character) => (long)GetBalancedHeal(trait, character);

    protected float GetBalancedHeal(TraitInstance trait, CharacterInstance character)
    {
        float most = CharacterDataHelpers.GetHealForInt(character.@int);
        return GetBalancedAbilityFloat(most, trait, Math.Max(1, 0.1f * most), most);
    }
}

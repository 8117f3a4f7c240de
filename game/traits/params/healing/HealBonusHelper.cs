namespace Vostle;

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

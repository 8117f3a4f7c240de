namespace Vostle;

/// <summary>Chooses whom it strikes, which makes all its blows weaker.</summary>
public abstract class ChoosyBleeder<H> : Bleeder<H> where H : ChoosyBleederHelper
{
    /// <summary>The ids of those it has chosen last, with their places.</summary>
    protected readonly Dictionary<long, int> party_idx_cache = [];

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(instance.trait_id, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<H>().GetDamageMultiplier(instance) : 1;
}

public abstract class ChoosyBleederHelper : BleederHelper
{
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}

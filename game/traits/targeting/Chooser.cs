namespace Vostle;

/// <summary>Chooses whom it strikes.</summary>
public abstract class Chooser : TraitImpl
{
    /// <summary>The ids of those it has chosen last, with their places.</summary>
    public readonly Dictionary<long, int> party_idx_cache = [];

    /// <summary>The victim's place: 0 for the front, and for all whom it didn't choose.</summary>
    protected int GetPlace(CharacterInstance victim) => party_idx_cache.GetValueOrDefault(victim.id);

    /// <summary>Whether the trait's icon stands beside the number.</summary>
    protected virtual bool IsMarked(CharacterInstance victim) => party_idx_cache.ContainsKey(victim.id);

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && IsMarked(victim)) damage.traits.Add(instance.trait_id);
        return damage;
    }
}

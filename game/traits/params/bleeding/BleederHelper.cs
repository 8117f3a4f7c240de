/*
 * Holds the default figures for bleeding traits and builds the wound from them. Subclasses
 * override single figures, and both MakeWound and the description pick up the change.
 */
namespace Vostle;

public abstract class BleederHelper : TraitInstanceHelper
{
    public virtual float GetBleedChance(TraitInstance instance) => 0.2f;

    public virtual float GetBleedDuration(TraitInstance instance) => 10;

    public virtual float GetBleedDamagePercent(TraitInstance instance) => 0.08f;

    /// <summary>
    /// Separate from the ordinary share, so a subclass that raises only GetBleedDamagePercent
    /// leaves bosses at 0.08.
    /// </summary>
    public virtual float GetBossBleedDamagePercent(TraitInstance instance) => 0.08f;

    public virtual float GetSelfStabDamagePercent(TraitInstance instance) => 0.2f;

    /// <summary>
    /// Does not roll GetBleedChance; that is up to the caller.
    /// </summary>
    public BleedingEffect MakeWound(TraitInstance instance, WorldCharacter victim, WorldCharacter? dealer, Action<Damage>? on_stab = null)
    {
        // By default the wound gets a duration of 10, a share of 0.08 and a self-stab share of
        // 0.2.
        float first = victim.IsBoss() ? GetBossBleedDamagePercent(instance) : GetBleedDamagePercent(instance);
        return new(GetBleedDuration(instance), first, GetSelfStabDamagePercent(instance), on_stab, dealer, instance.trait_id);
    }

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["bleed_chance"] = TraitDescriptionFormat.Percent(GetBleedChance(instance)),
        ["bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBleedDamagePercent(instance)),
        ["boss_bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBossBleedDamagePercent(instance)),
        ["self_damage_percent"] = TraitDescriptionFormat.Percent(GetSelfStabDamagePercent(instance)),
        ["bleed_duration"] = GetBleedDuration(instance).ToString(),
    };
}

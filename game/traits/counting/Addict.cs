/*
 * Turns the player's count of used items into a damage factor. Init remembers the count at the
 * start, Step compares it with the current one and stores the factor in last_boost, and
 * GetDamageBoost just returns that.
 */
namespace Vostle;

/// <summary>Grows stronger with every item that the player uses while it is there.</summary>
public sealed class Addict : TraitImpl
{
    private int og_num_potions_consumed;
    private float last_boost = 1;
    private VostleProfileModel profile;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        profile = VostleUtil.GetProfile();
        // The starting point: items used earlier add nothing.
        og_num_potions_consumed = profile.data.num_items_used;
        SetCounter(0);
    }

    public override void Step(float dt)
    {
        var helper = GetHelper<AddictHelper>();
        int count = profile.data.num_items_used - og_num_potions_consumed;
        // At 0.25 per item, 4 items give a factor of 2, and 16 reach the cap of 5.
        float boost = Math.Min(helper.GetMaxDamageMultiplier(instance), helper.GetBoostPerPotion(instance) * count + 1);
        // Goes on just when the factor rises, so the proc isn't noted in each frame. At the cap
        // the counter stops too.
        if (boost <= last_boost) return;
        last_boost = boost;
        NoteProc();
        SetCounter(count);
    }

    /// <summary>
    /// Works for its own damage, and just on the player's side.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && Body?.allegiance == CharacterAllegiance.PLAYER ? last_boost : 1;
}

public sealed class AddictHelper : TraitInstanceHelper
{
    public float GetBoostPerPotion(TraitInstance instance) => 0.25f + GetAbilityFloat(0.01f, instance);

    public float GetMaxDamageMultiplier(TraitInstance instance) => 5;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetBoostPerPotion(instance)),
        ["damage_cap"] = TraitDescriptionFormat.Multiplier(GetMaxDamageMultiplier(instance)),
    };
}

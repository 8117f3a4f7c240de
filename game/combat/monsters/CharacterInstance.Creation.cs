using Engine;

namespace Vostle;

public sealed partial class CharacterInstance
{
    private const int tries_per_slot = 3;

    /// <summary>Draws starting traits when the caller brings no source of its own.</summary>
    private static RandomSource random = StartSeed.SourceFor("starting traits");

    static CharacterInstance() => Host.OnReset(() => random = StartSeed.SourceFor("starting traits"));

    /// <summary>An empty record, which loading fills.</summary>
    public CharacterInstance() { }

    /// <summary>A new monster of a kind; a clean one brings no traits.</summary>
    public CharacterInstance(long id, CharacterDef def, bool is_clean, long level, RandomSource? rng)
    {
        this.id = id;
        SetInitialStats(def);
        SetLevel(level);
        if (!is_clean) SelectBaseTraits(rng);
    }

    public CharacterInstance(long id, CharacterSpecializationDef sp11n_def, long level)
    {
        this.id = id;
        cached_sp11n = sp11n_def;
        SetInitialStats(CharacterDefStore.Get(sp11n_def.personality));
        SetLevel(level);
        SetFusion(sp11n_def.fusion_level, sp11n_def.fusion_quality);
        foreach (var trait_id in sp11n_def.traits) traits.Add(new(TraitDefStore.Get(trait_id), GetStartingTraitLevel(level)));
    }

    /// <summary>A copy that learned nothing by itself, is no special monster and has no listeners.</summary>
    public CharacterInstance(CharacterInstance b)
    {
        id = b.id;
        def_id = b.def_id;
        cached_def = b.def;
        level = b.level;
        hp = b.hp;
        base_hp = b.base_hp;
        max_hp = b.max_hp;
        str = b.str;
        base_str = b.base_str;
        vit = b.vit;
        base_vit = b.base_vit;
        @int = b.@int;
        base_int = b.base_int;
        atk_spd = b.atk_spd;
        capture_time = b.capture_time;
        last_dps = b.last_dps;
        last_hps = b.last_hps;
        first_seen_time = b.first_seen_time;
        is_locked = b.is_locked;
        fusion_level = b.fusion_level;
        fusion_quality = b.fusion_quality;
        last_deposit_time = b.last_deposit_time;
        traits = [.. b.traits.Select(trait => new TraitInstance(trait))];
    }

    /// <summary>Rolls vitality, speed, strength and intelligence, in this order. Bosses don't vary.</summary>
    public void SetInitialStats(CharacterDef def)
    {
        decimal variance = def.is_boss ? 0 : 0.1m;
        int power = CharacterDataHelpers.ToPowerMulti(def.rarity);
        cached_def = def;
        def_id = def.id;
        vit = base_vit = VaryInt(power * def.vit, (float)variance);
        max_hp = hp = CharacterDataHelpers.GetHPForVit(vit);
        atk_spd = VarySpd(def.atk_spd, variance);
        str = base_str = VaryInt(power * def.str, (float)variance);
        @int = base_int = VaryInt(power * def.@int, (float)variance);
    }

    public static int VaryInt(int i, float v)
    {
        // The product must stay a float: in double, a tenth of 20 is a little more than 2 and would be rounded up.
        float spread = i * v;
        int most = (int)MathF.Ceiling(spread);
        return EngineRandom.Range(i - most, i + most + 1);
    }

    public static decimal VarySpd(decimal spd, decimal v)
    {
        int hundredths = (int)(spd * 100), most = (int)(spd * v * 100);
        return EngineRandom.Range(hundredths - most, hundredths + most + 1) / 100m;
    }

    /// <summary>Fills some of the slots with traits that its class can learn, no two of one family.</summary>
    public void SelectBaseTraits(RandomSource? rng)
    {
        rng ??= random;
        int num_slots = CharacterDataHelpers.GetDesiredNumSlots(def, fusion_level);
        float fill_probability = CharacterDataHelpers.GetSlotFillProbability(def.rarity);
        for (int slot = 0; slot < num_slots; slot++)
            if (rng.NextDouble() < fill_probability && PickBaseTrait(rng) is { } trait)
                traits.Add(new(trait, GetStartingTraitLevel(level)));
    }

    private TraitDef? PickBaseTrait(RandomSource rng)
    {
        var candidates = TraitDefStore.GetOfRarity(TraitHelpers.GetRandRarity(rng));
        for (int i = 0; i < tries_per_slot; i++)
        {
            var pick = candidates.ElementAt((int)(rng.NextDouble() * candidates.Count)).Value;
            string family = pick.trait_id.ToString().Split('_')[0];
            if ((pick.@class == CharacterClass.NONE || pick.@class == def.@class)
                && !GetTraitsAndAbility().Any(trait => trait.trait_id.ToString().StartsWith(family, StringComparison.Ordinal)))
                return pick;
        }
        return null;
    }

    private static int GetStartingTraitLevel(long level) => Math.Clamp((int)(level * 0.125f), 1, 20);
}

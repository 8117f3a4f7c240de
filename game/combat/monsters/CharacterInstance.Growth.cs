using Engine;

namespace Vostle;

public sealed partial class CharacterInstance
{
    /// <summary>Computes the stats anew. The living keep their share of health, the dead stay dead.</summary>
    public void SetLevel(long level)
    {
        this.level = Math.Max(1, level);
        long growth = Util.MultiplySaturated(this.level - 1, CharacterDataHelpers.ToPowerMulti(def.rarity));
        str = Grow(base_str, growth, def.str);
        @int = Grow(base_int, growth, def.@int);
        vit = Grow(base_vit, growth, def.vit);

        long new_max_hp = CharacterDataHelpers.GetHPForVit(vit);
        if (hp >= 1) hp = Math.Min(new_max_hp, (long)((double)hp / max_hp * new_max_hp));
        max_hp = new_max_hp;
    }

    /// <summary>A stat at the current level. In the last dimensions it reaches the largest number there is.</summary>
    private long Grow(long @base, long growth, long gain) =>
        Util.MultiplySaturated(fusion_quality, Util.AddSaturated(@base, Util.MultiplySaturated(growth, gain)));

    public void LevelUp(int num_levels) => SetLevel(level + num_levels);

    public void SetFusion(int level, int quality)
    {
        if (level > max_fusion_level) throw new ArgumentOutOfRangeException(nameof(level), "max fusion level 4");
        fusion_level = level;
        fusion_quality = quality;
        SetLevel(this.level);
        on_fuse.Raise();
    }

    /// <summary>Who calls it takes the other monster away.</summary>
    public void Fuse(CharacterInstance consumee)
    {
        if (fusion_level >= max_fusion_level) throw new InvalidOperationException("max fusion level surpassed");
        SetFusion(fusion_level + 1, fusion_quality + consumee.fusion_quality);
    }

    /// <summary>Takes a captured monster and its traits back to level 1.</summary>
    public void Debase()
    {
        SetLevel(1);
        foreach (var trait in traits) trait.Debase();
    }

    public void LearnTrait(TraitInstance trait)
    {
        num_traits_learned++;
        traits.Add(trait);
        on_learn_trait.Raise(trait);
    }

    public void UnlearnTrait(TraitInstance trait)
    {
        traits.Remove(trait);
        on_unlearn_trait.Raise(trait);
    }

    /// <summary>A new list, the innate trait last.</summary>
    public List<TraitInstance> GetTraitsAndAbility() => ability is { } innate ? [.. traits, innate] : [.. traits];

    public bool HasTrait(TraitID trait_id) => def.ability == trait_id || traits.Any(trait => trait.trait_id == trait_id);

    /// <summary>The donor's own trait objects.</summary>
    public List<TraitInstance> GetTraitsLearnableFrom(CharacterInstance to_consume)
    {
        if (IsDummy() && def.rarity < to_consume.def.rarity) return [];
        return [.. to_consume.traits.Where(trait => CanLearn(TraitDefStore.Get(trait.trait_id)))];
    }

    private bool CanLearn(TraitDef trait) =>
        (trait.@class == CharacterClass.NONE || trait.@class == def.@class || IsDummy()) && !HasTrait(trait.trait_id);
}

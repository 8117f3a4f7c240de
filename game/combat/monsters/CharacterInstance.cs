using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>One monster as a record: the player's are saved with the profile, enemies live as long as their map.</summary>
public sealed partial class CharacterInstance
{
    public const float base_crit_chance = 0.05f;
    public const float base_avoid_chance = 0.05f;
    public const int max_fusion_level = 4;

    public long id;
    public long def_id;
    [JsonNumberHandling(ProfileJson.AsText)] public long level;
    /// <summary>0 or less: dead.</summary>
    public long hp;
    public long base_hp;
    public long max_hp;
    public long str;
    public long base_str;
    public long vit;
    public long base_vit;
    public long @int;
    public long base_int;
    /// <summary>Attacks per second, 0 for dummies.</summary>
    public decimal atk_spd;
    public double capture_time;
    public float last_dps;
    public float last_hps;
    public double first_seen_time;
    public bool is_locked;
    public int num_traits_learned;
    public int fusion_level;
    public int fusion_quality = 1;
    public double last_deposit_time;
    public List<TraitInstance> traits = [];

    [JsonIgnore] public Action<TraitInstance>? on_learn_trait;
    [JsonIgnore] public Action<TraitInstance>? on_unlearn_trait;
    [JsonIgnore] public Action? on_fuse;

    /// <summary>The special monster it was made from, if any.</summary>
    [JsonIgnore] public CharacterSpecializationDef? cached_sp11n;
    private CharacterDef? cached_def;
    private TraitInstance? _ability;

    public CharacterDef def => cached_def ??= CharacterDefStore.Get(def_id);

    /// <summary>The innate trait of its kind, at level -1, which counts as the highest.</summary>
    [JsonInclude]
    public TraitInstance? ability =>
        def.ability == TraitID.NONE ? null : _ability ??= new(TraitDefStore.Get(def.ability), -1);

    public bool IsDummy() => CharacterDataHelpers.IsDummy(def.personality);

    public float GetDPS() => last_dps;

    public float GetHPS() => last_hps;

    public float GetSecondsPerAttack() => atk_spd == 0 ? 0 : (float)(1 / atk_spd);
}

/*
 * Turns the distance of the current map into one depth, and that depth into a damage factor and a
 * resistance for the holder alone. Init subscribes to the world's chunk changes and takes a first
 * reading; each later change runs Sink, which stores both results and sets the counter. The
 * getters only read these stored fields. The subscription ends when the holder dies or its body no
 * longer carries this trait.
 */
namespace Vostle;

/// <summary>The farther from home, the harder its shell, and the weaker its blows.</summary>
public sealed class UnderPressure : TraitImpl
{
    private const int maps_per_tower_level = 5, maps_per_aether_map = 2;

    /// <summary>
    /// Both start neutral, 1 as a factor and 0 as a resistance, and stay so until a chunk is known.
    /// </summary>
    private float current_damage_boost = 1, current_resist_boost;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        world.on_change_chunk += OnChangeChunk;
        SetCounter(0);
        if (world.GetCurrentChunk() is { } chunk) Sink(chunk);
    }

    private void OnChangeChunk(WorldChunk chunk, int og_idx)
    {
        // Bodies are also taken away without a death.
        if (Body?.trait_impls.Contains(this) != true)
        {
            // A missing Body ends up here too. Without this the world would go on calling a trait
            // that nobody carries.
            world.on_change_chunk -= OnChangeChunk;
            return;
        }
        NoteProc();
        Sink(chunk);
    }

    private void Sink(WorldChunk chunk)
    {
        int depth = GetDepth(chunk.idx);
        var helper = GetHelper<UnderPressureHelper>();
        // Both values compound per map: at depth 10 the damage factor is 0.99^10, about 0.904, and
        // the resistance 1 - 0.99^10, about 0.096.
        current_damage_boost = MathF.Pow(helper.GetDamageBoostPerMap(instance), depth);
        current_resist_boost = 1 - MathF.Pow(1 - helper.GetResistanceBoostPerMap(instance), depth);
        SetCounter(depth);
    }

    private static int GetDepth(WorldChunkIndex idx)
    {
        // The index counts from zero, so the first tower level is already 5 maps deep and the
        // third 15.
        if (idx.world_id == WorldID.TOWER) return (idx.distance_idx + 1) * maps_per_tower_level;
        return WorldDataHelpers.IsAether(idx.world_id) ? (idx.distance_idx + 1) * maps_per_aether_map : idx.distance_idx;
    }

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim == character) world.on_change_chunk -= OnChangeChunk;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) => subject == character ? current_damage_boost : 1;

    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? current_resist_boost : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);
}

public sealed class UnderPressureHelper : TraitInstanceHelper
{
    public float GetDamageBoostPerMap(TraitInstance instance) => 0.99f;

    public float GetResistanceBoostPerMap(TraitInstance instance) => 0.01f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = "-" + TraitDescriptionFormat.Percent(1 - GetDamageBoostPerMap(instance)),
        ["resist_percent"] = "+" + TraitDescriptionFormat.Percent(GetResistanceBoostPerMap(instance)),
    };
}

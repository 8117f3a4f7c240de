using Engine;

namespace Vostle;

/// <summary>A map during one visit of the party.</summary>
public sealed partial class WorldChunk : Component, IFrame
{
    /// <summary>How many of the world's own units one unit of a map's length is.</summary>
    public const float units_per_length = 4;

    /// <summary>Frames until the scenery begins to move with the camera.</summary>
    private int activation_delay = 2;

    public WorldChunkIndex idx;
    public WorldChunkDef def;
    public World world;
    public GlobalStatusEffectsView? status_effects_view;
    public int seed;
    /// <summary>1 into the map, 0 for the return home.</summary>
    public int entry_direction;
    public bool is_accursed;
    /// <summary>A little beyond the last enemies, in the world's own units from the map's left end; -1 without enemies.</summary>
    public float furthest_enemy_x = -1;
    public ChunkCondition? condition;
    public GlobalStatusEffectsViewItem? condition_view_item;

    public void Init(WorldChunkDef def, World world, WorldChunkIndex idx, int seed, int entry_direction, bool is_accursed)
    {
        this.def = def;
        this.world = world;
        this.idx = idx;
        this.seed = seed;
        this.entry_direction = entry_direction;
        this.is_accursed = is_accursed;
        GenerateCharacters();
        GenerateScenery();
    }

    /// <summary>Ends the visit.</summary>
    public void Destroy()
    {
        foreach (var view in resident_views) Pool.Return(view);
        resident_views.Clear();
        FloatingTexts.Clear();
        // Numbers that still wait belong to this map, too.
        foreach (var character in world.characters) character.queued_damage_views.Clear();
        Destroy(Owner);
    }

    protected override void Destroyed()
    {
        foreach (var party in parties.ToArray()) party.Destroy();
        if (condition_view_item.Exists()) status_effects_view?.Remove(condition_view_item);
    }

    public void Frame(float dt)
    {
        if (activation_delay > 0 && --activation_delay == 0)
            foreach (var view in resident_views) view?.Get<ParallaxElement>()?.Activate();
    }

    public BiomeID GetBiome() => def.biome;
    public bool IsOutpost() => def.is_outpost;
    public bool IsAccursed() => is_accursed;

    public bool IsUlterbrink() => VostleUtil.GetProfile().IsUlterbrink(idx.distance_idx);
    public Damage ApplyConditionDamageFilter(Damage damage, CharacterInstance character) => condition?.DamageFilter(damage, character) ?? damage;
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Lays residents from an origin over a width.</summary>
public delegate List<ChunkResident> Placement(Vector2 origin, float width, CryptoRandom random);

/// <summary>Dresses the maps of one biome: subclasses list what places what.</summary>
public abstract class ChunkGenerator
{
    /// <summary>How often a row is drawn anew at most: a map may be too narrow for what it should show.</summary>
    private const int most_draws = 100;

    public readonly List<Placement> generators = [];
    /// <summary>The upper edge of the view, in the world's own units.</summary>
    public float screen_top;
    /// <summary>Where the ground may end.</summary>
    public float screen_bottom;

    /// <summary>Places the scenery of a map. It looks different every time, whatever the seed.</summary>
    public List<ChunkResident> Generate(Vector2 pos, float width, int seed)
    {
        // Every time, since the player may have changed the window.
        SyncScreenBounds();
        var random = new CryptoRandom();
        return [.. generators.SelectMany(generate => generate(pos, width, random))];
    }

    public void AddFullCoverageGenerator(string atlas_path, string tex_path, int parallax_depth, int sorting_layer, float y, float x = 0) =>
        AddRow([Def(atlas_path, tex_path, parallax_depth, sorting_layer)], () => y, x);

    public static ChunkResidentDef Def(string atlas, string name, int layer, int sorting_layer) =>
        new(AtlasProvider.Get(atlas, name) ?? MissingPicture.Get(atlas, name), layer, sorting_layer);

    protected static List<ChunkResidentDef> Defs(string atlas, int layer, int sorting_layer, params string[] names) =>
        [.. names.Select(name => Def(atlas, name, layer, sorting_layer))];

    /// <summary>Adds a row from edge to edge, at a height that may depend on the window.</summary>
    protected void AddRow(List<ChunkResidentDef> defs, Func<float> y, float x = 0) => generators.Add(Row(defs, y, x));

    protected static Placement Row(List<ChunkResidentDef> defs, Func<float> y, float x = 0) => (origin, width, random) =>
        ChunkGeneratorFuns.GetSliceDistributionFun(defs[0].w / 100 - 0.01f, 1, y(), y(), x, x, defs, true)(origin, width, random);

    /// <summary>Adds things that hang into the view from above.</summary>
    public void AddHanging(List<ChunkResidentDef> defs, float cell_width, float probability, float jitter) =>
        generators.Add(Hanging(defs, cell_width, probability, jitter));

    protected Placement Hanging(List<ChunkResidentDef> defs, float cell_width, float probability, float jitter) => (origin, width, random) =>
        ChunkGeneratorFuns.GetSliceDistributionFun(cell_width, probability, screen_top, screen_top + 0.1f, -jitter, jitter, defs, true)(origin, width, random);

    /// <summary>The ground's lower row: it reaches the end of the world, but always lies at least so far below the upper one.</summary>
    protected Func<float> Below(float y, float least) => () => y - MathF.Max(y - screen_bottom, least);

    protected void AddOutpostFlag() => generators.Add(static (origin, width, _) =>
        [new(new(Templates.Get("world/outpost_flag"), 0.25f, 0.78f, 0, 0), origin + new Vector2(width - width * 0.125f, 0.64f))]);

    /// <summary>The same rows, but drawn again until one of these sights can't be passed unseen.</summary>
    protected static Placement Showing(Placement row, params string[] sights) => (origin, width, random) =>
    {
        var placed = row(origin, width, random);
        for (int i = 0; i < most_draws && !AreSeen(placed, origin, width, sights); i++) placed = row(origin, width, random);
        return placed;
    };

    /// <summary>Whether one of them comes into view between the map's ends.</summary>
    protected static bool AreSeen(List<ChunkResident> placed, Vector2 origin, float width, params string[] sights) => placed.Exists(thing =>
    {
        if (!sights.Contains(thing.def.template?.Name ?? thing.def.sprite!.Name)) return false;
        float view = Screen.Width / EngineUtil.GetRootScale() / EngineUtil.pixels_per_unit, x = thing.starting_position.X - origin.X, edge = thing.def.w / 400;
        return x > edge && x < view + MathF.Max(0, width - view) * (1 + ChunkGeneratorFuns.LayerIdxToMulti(thing.def.layer)) - edge;
    });

    private void SyncScreenBounds()
    {
        float scale = EngineUtil.GetRootScale();
        var world = VostleUtil.GetWorld();
        float y = world.OrNone()?.Owner.Y ?? 0;
        screen_top = Screen.Height / scale / EngineUtil.pixels_per_unit * 0.5f - y + (EngineUtil.GetMainCamera()?.Owner.WorldPosition.Y ?? 0) / scale;
        screen_bottom = (world.OrNone()?.bottom_pos.Y ?? 0) - y - 0.01f;
    }
}

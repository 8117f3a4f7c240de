/*
 * Lets a tester step through all maps of all worlds in one flat list. The steps work out an index,
 * often with Next, and pass it to Enter, which alone wraps it, moves the stage and writes the
 * title.
 */
using Engine;

namespace Vostle;

/// <summary>Any map of any world, dressed anew at every visit.</summary>
public sealed class MapsBench : SceneTest
{
    private static readonly WorldChunkIndex[] maps = [.. SceneryStage.AllMaps()];

    private SceneryStage stage;
    private int at = 1;
    private float share;
    private readonly Label name = Text.Title();

    public override void Open()
    {
        Game.Prepare();
        stage = new();
        Templates.Place(new("interface")
        {
            new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(1, 0), Pivot = new(0.5f, 0), SizeOffset = new(0, SceneryStage.interface_height) },
            Skin.Fill(Rgba.Hex(0x281a2c)), new SceneObject("name") { Rectangle.Fill(8, 8), name },
        }, EngineUtil.GetGUICanvas()!.Owner);
        Enter(at);
        Step("next map", () => Enter(at + 1));
        Step("next biome", () => Enter(Next(static (a, b) => SceneryStage.SegmentAt(a).biome != SceneryStage.SegmentAt(b).biome)));
        Step("next world", () => Enter(Next(static (a, b) => a.world_id != b.world_id)));
        Step("dress anew", () => Enter(at));
        // Goes 0.25, 0.5, 0.75, 1 and back to 0. Quarters are exact in a float, so 1 is really
        // reached.
        Step("further", () => stage.Look(share = share < 1 ? share + 0.25f : 0));
        Check("is dressed", () => stage.Chunk.resident_views.Count > 0);
    }

    /// <summary>
    /// Takes an index past the end too. The stage must move before the title is written, since
    /// Chunk is the map it currently shows.
    /// </summary>
    private void Enter(int map)
    {
        at = map % maps.Length;
        share = 0;
        stage.Enter(maps[at]);
        name.Text = $"{maps[at].world_id} {maps[at]}: {stage.Chunk.GetBiome()}";
    }

    /// <summary>
    /// Compares with the current map, not with the neighbour before. From distance 1 in the first
    /// regular dimension, "next biome" skips the rest of the four forest maps and stops at the
    /// outpost, distance 5. It ends only if some map differs, and its result may exceed the list's
    /// length.
    /// </summary>
    private int Next(Func<WorldChunkIndex, WorldChunkIndex, bool> differs)
    {
        int next = at + 1;
        while (!differs(maps[at], maps[next % maps.Length])) next++;
        return next;
    }
}

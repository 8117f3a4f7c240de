/*
 * Holds a piece of scenery from its placing by a generator until Create turns it into a scene
 * object. Create takes a pooled object for a plain sprite, or makes one from the template, then
 * sorts, tints and places it and starts its parallax. It returns null if the definition has
 * neither sprite nor template.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A piece of scenery at its place on a map.</summary>
public sealed class ChunkResident(ChunkResidentDef def, Vector2 pos)
{
    /// <summary>The order of scenery in the fighters' layer. Theirs starts at 0.</summary>
    public const int behind_fighters = -1;

    public readonly ChunkResidentDef def = def;
    /// <summary>
    /// In X this is the middle of the piece, as rows add half its width. Generators may still shift
    /// it before Create reads it.
    /// </summary>
    public Vector2 starting_position = pos;

    public SceneObject? Create(WorldChunk chunk)
    {
        bool is_simple = def.template == null;
        if (is_simple && def.sprite == null) return null;
        var view = is_simple ? Pool.Take(Templates.Get("world/chunk_resident"), chunk.Owner) : Templates.Make(def.template!, chunk.Owner);
        if (view.Get<SpriteRenderer>() is { } shown)
        {
            Sort(shown);
            shown.Color = Daylight.On(chunk, def);
            if (is_simple) (shown.Sprite, shown.Breeze) = (def.sprite, Breezes.For(def.sprite!, starting_position.X));
        }
        view.Position = starting_position;
        view.Z = starting_position.Y;
        var camera = EngineUtil.GetMainCamera()!.Get<VostleCamera>()!;
        // A template without a ParallaxElement would fail here.
        view.Get<ParallaxElement>()!.Init(def.layer, camera.Owner, chunk.idx.IsHome() ? camera.home_pos : camera.entry_pos);
        if (!is_simple && view.Get<WorldChunkReference>() is { } reference) reference.chunk = chunk;
        return view;
    }

    /// <summary>
    /// Sorting layer -4 gives order -4 in the background, 45 gives 45 in the foreground, and 0 puts
    /// the piece among the fighters, one step behind them.
    /// </summary>
    private void Sort(SpriteRenderer shown) =>
        (shown.Layer, shown.Order) = def.sorting_layer switch
        {
            < 0 => (Layer.Bg, def.sorting_layer),
            0 => (Layer.Character, behind_fighters),
            _ => (Layer.Fg, def.sorting_layer),
        };
}

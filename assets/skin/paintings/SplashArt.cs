/*
 * Composes four pictures from the scenery of the event worlds and from monsters. Splash gathers
 * the things of one shelf by name and passes a lookup to the composing method, which places them
 * on an empty Vista. This happens inside the Art's function, not while All is listed. The
 * composing methods work from back to front, so the order of their calls decides what covers what.
 */
using Engine;

namespace Assets;

/// <summary>A look through the portal into each event world, called like the world. Heights are those at which the world itself places its things.</summary>
public sealed class SplashArt : IArtSource
{
    private const int Width = 250, Height = 130, Sill = Height + 18;

    public string Texture => "aether_splashes";

    public IEnumerable<Art> All() =>
        [Splash("dark_carnival", Carnival), Splash("pirates_cove", Cove), Splash("bizarro_world", Bizarro), Splash("dreamworld_ii", Dream)];

    private static Art Splash(string world, Action<Vista, Func<string, Picture>> compose) => new("aether_splashes", world, () =>
    {
        var vista = new Vista(Width, Height, Sill);
        // This world takes its scenery from another shelf, though its picture keeps its own name.
        string shelf = world == "bizarro_world" ? "shadow_forest" : world;
        // Keeps the drawing functions rather than pictures, so only things that are asked for get
        // drawn, and coral_1 is drawn twice. Two things of one name on a shelf make ToDictionary
        // throw.
        var things = Baker.Sources().OfType<Scenery>().SelectMany(source => source.All()).Where(art => art.Shelf == shelf).ToDictionary(art => art.Name, art => art.Draw);
        // A name that is not on the shelf throws here, so renaming scenery can break a splash only
        // once it is painted.
        compose(vista, name => things[name]());
        return vista.Picture;
    });

    /// <summary>
    /// Grass and stone come after tents and coaster, so the ground can cover their feet; the
    /// monsters come last and stand before everything.
    /// </summary>
    private static void Carnival(Vista vista, Func<string, Picture> thing) => vista
        .Row(thing("sky"), 184).Row(thing("treeline"), 119)
        .Stand(thing("bg_tile_1"), 52, 125).Stand(thing("bg_tile_2"), 168, 125).Stand(thing("coaster_1"), 232, 100)
        .Stand(thing("tent"), 208, 90).Stand(thing("booth_darts"), 30, 90)
        .Row(thing("grass_tile"), 66).Row(thing("stone_tile"), 18)
        .Monster("ringmaster", 150, 46).Monster("clown", 100, 38).Monster("jack_in_the_box", 206, 38, mirrored: true);

    /// <summary>
    /// The corals are 139 apart, at -54, 85 and 224; the first starts from a point left of the
    /// picture. The sand comes after them, the anchor and the monsters after the sand.
    /// </summary>
    private static void Cove(Vista vista, Func<string, Picture> thing) => vista
        .Row(thing("bg_gradient"), 286).Stand(thing("bg_rocks_tile_1"), 40, 232).Stand(thing("bg_rocks_tile_2"), 259, 232).Stand(thing("bg_tile_2"), 168, 149).Stand(thing("bg_tile_4"), 20, 149)
        .Stand(thing("coral_1"), -54, 102).Stand(thing("coral_2"), 85, 102).Stand(thing("coral_1"), 224, 102)
        .Row(thing("sand_tile"), -1).Stand(thing("anchor"), 48, 49)
        .Monster("pirate", 128, 44).Monster("octopus", 190, 38, mirrored: true).Monster("crab", 84, 36);

    /// <summary>
    /// The names grass_tile_bg and grass_bg_tile are two different things with heights of their
    /// own, so they must not be swapped.
    /// </summary>
    private static void Bizarro(Vista vista, Func<string, Picture> thing) => vista
        .Row(thing("sky"), 150, 40).Row(thing("mountain_bg_tile"), 73).Row(thing("tree_bg_tile"), 92, 60)
        .Row(thing("grass_tile_bg"), -17).Row(thing("grass_bg_tile"), 77, 30)
        .Stand(thing("tree_1"), 14, 194).Stand(thing("tree_2"), 240, 194)
        .Monster("bizarro_man", 150, 44).Monster("bizarro_hippo", 86, 38).Monster("bizarro_ghoul", 206, 38, mirrored: true);

    /// <summary>
    /// The ground is laid over monoliths and fog, and trees and horrors are put on it afterwards.
    /// </summary>
    private static void Dream(Vista vista, Func<string, Picture> thing) => vista
        .Row(thing("monolith_bg_tile"), 148).Row(thing("fog_bg_tile"), 114).Stand(thing("monoliths_bg01"), 70, 150).Stand(thing("monoliths_bg02"), 190, 150)
        .Row(thing("ground_tile_bg"), -35).Row(thing("ground_tile_texture"), 47)
        .Stand(thing("flesh_tree_01"), 18, 199).Stand(thing("flesh_tree_02"), 236, 199)
        .Stand(thing("tiny_horror_01"), 96, 44)
        .Monster("eldritch_horror", 160, 42);
}

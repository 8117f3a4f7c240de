/*
 * Lists the dream world's pictures by name, each with the function that paints it. The entries
 * hold delegates, so building the list paints nothing yet.
 */
namespace Assets;

public sealed class DreamScenery() : Scenery("dreamworld_ii", "dreamworld_ii")
{
    /// <summary>
    /// The horrors fit as they are because they take no argument; Bush needs a lambda to fix its
    /// number of clumps, 5 or 3.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("monolith_bg_tile", DreamStones.Horizon),
        ("fog_bg_tile", DreamStones.Fog),
        ("monoliths_bg01", DreamStones.Watcher),
        ("monoliths_bg02", DreamStones.Gate),
        ("ground_tile_texture", DreamGround.Moss),
        ("ground_tile_bg", DreamGround.Stone),
        .. Kinds("flesh_tree_0", 2, DreamTree.Paint),
        .. Kinds("vine_fg_", 2, DreamTree.Strands),
        ("fence_end_left", DreamFence.LeftEnd),
        ("fence_middle", DreamFence.Middle),
        ("fence_end_right", DreamFence.RightEnd),
        ("tiny_horror_01", DreamHorrors.Crawler),
        ("tiny_horror_02", DreamHorrors.Stalk),
        ("tiny_horror_03", DreamHorrors.Slug),
        ("tiny_horror_04", DreamHorrors.Grinner),
        ("tiny_horror_05", DreamHorrors.Hand),
        ("sticker_flesh_bushes01", () => DreamHorrors.Bush(5)),
        ("sticker_flesh_bushes02", () => DreamHorrors.Bush(3)),
    ];
}

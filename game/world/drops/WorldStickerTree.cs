using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Hangs its stickers when it is planted: one to peel, and up to two that belong to the tree.</summary>
public sealed class WorldStickerTree : Component
{
    private const int most_stickers = 3;

    public Template peelable_sticker_fab;
    public Template unpeelable_sticker_fab;
    /// <summary>Where a sticker may hang.</summary>
    public List<Vector2> regular_sockets = [];
    /// <summary>In the corrupted forest.</summary>
    public List<Vector2> corrupt_sockets = [];
    public SceneObject peeling_sticker_go;
    public readonly List<SceneObject> other_stickers = [];

    /// <summary>The texture of the player's forest.</summary>
    internal static string GetAtlas() => VostleUtil.GetProfile().IsForestCorrupted() ? "shadow_forest" : "forest_atlas";

    protected override void Started()
    {
        Get<SpriteRenderer>()!.Sprite = AtlasProvider.Get(GetAtlas(), "sticker_tree");
        var sockets = VostleUtil.GetProfile().IsForestCorrupted() ? corrupt_sockets : regular_sockets;
        Util.Shuffle(sockets);
        int count = EngineRandom.Range(1, Math.Min(most_stickers, sockets.Count) + 1);
        peeling_sticker_go = Hang(peelable_sticker_fab, sockets[0]);
        for (int i = 1; i < count; i++) other_stickers.Add(Hang(unpeelable_sticker_fab, sockets[i]));
    }

    private SceneObject Hang(Template sticker_fab, Vector2 socket)
    {
        var sticker = Templates.Make(sticker_fab, Owner);
        sticker.Position = socket;
        // In front of the tree and behind whatever stands in front of the tree.
        var (tree, shown) = (Get<SpriteRenderer>()!, sticker.Get<SpriteRenderer>()!);
        (shown.Layer, shown.Order, shown.Color) = (tree.Layer, tree.Order, tree.Color);
        return sticker;
    }
}

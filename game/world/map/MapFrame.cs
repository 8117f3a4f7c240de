using Engine;

namespace Vostle;

/// <summary>One map on the strip.</summary>
public sealed class MapFrame : Component
{
    /// <summary>Where an icon that gives way stands, in interface units from its map's middle.</summary>
    private const float aside = -16;
    /// <summary>How far the skull of a boss map moves from its place, in interface units, and the seconds from one end to the other.</summary>
    private const float nod_depth = 1.5f, nod_time = 0.4f;

    private SceneObject? icon_go;
    private Tween ulterbrink_tween, nod;
    private bool last_synced_ulterbrink;

    public Sprite outpost_spr;
    public Sprite boss_spr;
    public Sprite travel_spr;
    public Image bg;
    public WorldChunkIndex chunk_idx;
    public WorldChunkDef chunk_def;

    public void Init(WorldChunkIndex chunk_idx, WorldChunkDef chunk_def, bool is_current_chunk, bool is_ulterbrink, bool is_furthest_chunk)
    {
        this.chunk_idx = chunk_idx;
        this.chunk_def = chunk_def;
        var icon = chunk_def.is_outpost ? outpost_spr : BiomeIDHelpers.IsBoss(chunk_def.biome) ? boss_spr
            : chunk_idx.distance_idx >= 1 && is_furthest_chunk ? travel_spr : null;
        SyncIcon(icon);
        Glow(is_current_chunk && is_ulterbrink);
    }

    /// <summary>Moves the icon aside where something covers the middle of the map.</summary>
    public void PlaceIcon(bool is_middle_covered)
    {
        if (icon_go.Exists()) icon_go.Get<Rectangle>()!.X = is_middle_covered ? aside : 0;
    }

    private void SyncIcon(Sprite? icon)
    {
        if (icon == null)
        {
            Destroy(icon_go);
            icon_go = null;
            return;
        }
        if (!icon_go.Exists()) icon_go = Templates.Place(new("icon") { new Rectangle(), new Image() }, Owner);
        var image = icon_go.Get<Image>()!;
        image.Sprite = icon;
        image.SetNativeSize();
    }

    /// <summary>Moves the skull of a boss map up and down while it is the next map.</summary>
    public void Nod(bool is_next)
    {
        bool is_nodding = is_next && BiomeIDHelpers.IsBoss(chunk_def.biome);
        if (is_nodding == nod.IsPlaying) return;
        nod.Kill();
        if (icon_go is not { } skull) return;
        skull.Get<Rectangle>()!.Y = 0;
        if (!is_nodding) return;
        nod = skull.SlideY(-nod_depth, nod_time).From(nod_depth).Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth).Bind(Owner);
    }

    private void Glow(bool is_glowing)
    {
        if (is_glowing == last_synced_ulterbrink) return;
        last_synced_ulterbrink = is_glowing;
        bg.Enabled = is_glowing;
        if (is_glowing) ulterbrink_tween = bg.Fade(1, 1).From(0).Real().Loops(Tweens.Endless, LoopMode.BackAndForth).Bind(Owner);
        else ulterbrink_tween.Kill();
    }
}

using Engine;

namespace Vostle;

/// <summary>A piece of scenery: a sprite, or a template for what is more than that. Its size is in pixels.</summary>
public sealed class ChunkResidentDef
{
    public readonly float w;
    public readonly float h;
    /// <summary>How far away it is: 0 moves with the map, -101 stays with the camera, 100 runs against it.</summary>
    public readonly int layer;
    public readonly int sorting_layer;
    public readonly Template? template;
    public readonly Sprite? sprite;

    public ChunkResidentDef(Sprite sprite, int layer, int sorting_layer)
    {
        (w, h) = (sprite.Width, sprite.Height);
        this.sprite = sprite;
        this.layer = layer;
        this.sorting_layer = sorting_layer;
    }

    public ChunkResidentDef(Template template, float w, float h, int layer, int sorting_layer)
    {
        (this.w, this.h) = (w, h);
        this.template = template;
        this.layer = layer;
        this.sorting_layer = sorting_layer;
    }
}

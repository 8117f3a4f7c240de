using Engine;

namespace Vostle;

/// <summary>A capsule in a machine, or in its slot.</summary>
public sealed class GachaCapsuleView : Component
{
    private int id;

    /// <summary>The picture of each rarity.</summary>
    public IReadOnlyList<Sprite> sprites;

    public void Init(int id)
    {
        this.id = id;
        Get<Image>()!.Sprite = sprites[id];
    }

    public int GetID() => id;

    /// <summary>Makes the capsule darker the further back it lies.</summary>
    public void SetDepth(int depth)
    {
        float light = 0.85f - 0.25f * depth;
        Get<Image>()!.Color = new(light, light, light);
    }
}

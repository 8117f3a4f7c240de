namespace Engine;

/// <summary>From back to front.</summary>
public enum Layer { Bottom, Bg, Character, Fg }

/// <summary>A sprite in the world: 100 art pixels are one local unit.</summary>
public class SpriteRenderer : Visual
{
    private const float Unit = 0.01f;

    public Sprite? Sprite { get; set; }

    public Layer Layer { get; set; } = Layer.Character;

    /// <summary>The place within its layer; equal ones lie by z, larger behind, then by their place in the tree.</summary>
    public int Order { get; set; }

    /// <summary>How the picture sways; none when it stands still. Turned and mirrored pictures never sway.</summary>
    public Breeze? Breeze { get; set; }

    internal override void Draw(Batch batch, in Affine toScreen, float alpha)
    {
        if (Sprite == null) return;
        float width = Sprite.Width * Unit, height = Sprite.Height * Unit, left = -Sprite.Pivot.X * width, bottom = -Sprite.Pivot.Y * height;
        var color = Color.Fade(alpha);
        if (!toScreen.IsUpright)
        {
            batch.DrawTurned(Sprite, toScreen, left, bottom, left + width, bottom + height, color);
            return;
        }
        if (Breeze != null)
        {
            Breeze.Draw(batch, Sprite, toScreen.A * left + toScreen.X, toScreen.D * (bottom + height) + toScreen.Y, toScreen.A * Unit, color);
            return;
        }
        batch.Draw(Sprite, toScreen.A * left + toScreen.X, toScreen.D * bottom + toScreen.Y,
            toScreen.A * (left + width) + toScreen.X, toScreen.D * (bottom + height) + toScreen.Y, color);
    }
}

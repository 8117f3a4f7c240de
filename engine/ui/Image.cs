using System.Numerics;

namespace Engine;

/// <summary>A sprite over its rectangle; without one, a plain colour.</summary>
public class Image : Graphic
{
    private static Sprite? plain;
    private Sprite? sprite;
    private Sprite[]? slices;

    static Image() => Host.OnReset(() => plain = null);

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value)) return;
            sprite = value;
            TellPreferred();
        }
    }

    /// <summary>The share that is shown, clockwise from the top: a countdown.</summary>
    public float Radial { get; set; } = 1;

    /// <summary>A control's picture for its state, in place of <see cref="Sprite"/>.</summary>
    internal Sprite? Face;

    /// <summary>One art pixel is one unit.</summary>
    public override Vector2 PreferredSize => sprite == null ? Vector2.Zero : new(sprite.Width, sprite.Height);

    public void SetNativeSize()
    {
        Rectangle.Ensure(Owner);
        Owner.Rect!.Size = PreferredSize;
    }

    internal override void Draw(Batch batch, in Affine toScreen, float alpha)
    {
        var shown = Face ?? sprite ?? (plain ??= Sprites.HasShelf("gui_atlas") ? Sprites.Fill("gui_atlas") : null);
        if (shown == null) return;
        var color = (Color * Shade).Fade(alpha);
        if (!toScreen.IsUpright)
        {
            DrawTurned(batch, shown, toScreen, color);
            return;
        }
        var box = ScreenBox.Of(toScreen, Owner.Rect!, batch.Unit);
        if (Radial < 1) RadialFill.Draw(batch, shown, box, Radial, color);
        else if (shown.Border > 0 || shown.IsTiled) NineSlice.Draw(batch, shown, box, color);
        else batch.Draw(shown, box.X, box.AtY(box.Height), box.AtX(box.Width), box.Y, color);
    }

    private void DrawTurned(Batch batch, Sprite shown, in Affine toScreen, in Rgba color)
    {
        Vector2 min = Owner.Rect!.Min, max = Owner.Rect.Max;
        if (shown.Border == 0)
        {
            batch.DrawTurned(shown, toScreen, min.X, min.Y, max.X, max.Y, color);
            return;
        }
        if (slices == null || slices[0].Texture != shown.Texture || slices[0].Left != shown.Left || slices[0].Top != shown.Top) slices = NineSlice.Cut(shown);
        float side = MathF.Min(shown.Border, MathF.Min(max.X - min.X, max.Y - min.Y) / 2);
        ReadOnlySpan<float> x = [min.X, min.X + side, max.X - side, max.X], y = [max.Y, max.Y - side, min.Y + side, min.Y];
        for (int i = 0; i < 9; i++) batch.DrawTurned(slices[i], toScreen, x[i % 3], y[i / 3 + 1], x[i % 3 + 1], y[i / 3], color);
    }
}

namespace Engine;

/// <summary>A quad on its way to the screen: whole pixels, y down; what is visible of it; and its texels.</summary>
internal readonly record struct Quad(int Left, int Top, int Right, int Bottom, int ClipLeft, int ClipTop, int ClipRight, int ClipBottom, float U0, float V0, float U1, float V1);

/// <summary>Puts quads on a surface: the graphics card's, or our own memory.</summary>
internal interface IPainter
{
    void Begin(Rgba background);

    void Draw(Texture texture, in Quad quad, in Rgba color);

    /// <summary>A turned sprite: the matrix leads from the unit square, lower left corner first, to pixels with y up.</summary>
    void Draw(Sprite sprite, in Affine square, in Clip clip, in Rgba color);

    /// <summary>Draws what has been collected: the texture changes, or the frame ends.</summary>
    void Flush();
}

/// <summary>A visible part of the screen, y up.</summary>
internal readonly record struct Clip(float Left, float Bottom, float Right, float Top)
{
    public Clip And(in Clip other) => new(MathF.Max(Left, other.Left), MathF.Max(Bottom, other.Bottom), MathF.Min(Right, other.Right), MathF.Min(Top, other.Top));

    public bool IsEmpty => Right <= Left || Top <= Bottom;
}

/// <summary>Everything that is drawn goes through here: rounded to whole pixels, clipped, and counted.</summary>
public sealed class Batch
{
    private readonly IPainter painter;
    private Texture? texture;

    internal Batch(IPainter painter) => this.painter = painter;

    internal Clip Clip;

    /// <summary>Screen pixels of an art pixel on the canvas that is being drawn.</summary>
    internal float Unit = 1;

    /// <summary>Draw calls of this frame. One ends when the texture changes.</summary>
    public int Calls { get; private set; }

    public int Quads { get; private set; }

    internal void Begin(Rgba background)
    {
        (Calls, Quads, texture) = (0, 0, null);
        Clip = new(0, 0, Screen.Width, Screen.Height);
        painter.Begin(background);
    }

    internal void End()
    {
        if (texture == null) return;
        painter.Flush();
        texture = null;
    }

    /// <summary>Corners in screen pixels, y up; u and v are shares of the sprite, from its upper left corner. Swapped corners mirror it.</summary>
    public void Draw(Sprite sprite, float left, float bottom, float right, float top, in Rgba color, float u0 = 0, float v0 = 0, float u1 = 1, float v1 = 1) =>
        Draw(sprite.Texture, left, bottom, right, top, color,
            sprite.Left + u0 * sprite.Width, sprite.Top + v0 * sprite.Height, sprite.Left + u1 * sprite.Width, sprite.Top + v1 * sprite.Height);

    /// <summary>Some of its columns and rows, from its upper left corner.</summary>
    internal void DrawPart(Sprite sprite, float left, float bottom, float right, float top, in Rgba color, int column, int row, int width, int height) =>
        Draw(sprite.Texture, left, bottom, right, top, color, sprite.Left + column, sprite.Top + row, sprite.Left + column + width, sprite.Top + row + height);

    private void Draw(Texture next, float left, float bottom, float right, float top, in Rgba color, float u0, float v0, float u1, float v1)
    {
        int x0 = Round(left), y0 = Round(bottom), x1 = Round(right), y1 = Round(top);
        if (x1 < x0) (x0, x1, u0, u1) = (x1, x0, u1, u0);
        if (y1 < y0) (y0, y1, v0, v1) = (y1, y0, v1, v0);
        int clipLeft = Math.Max(x0, (int)Clip.Left), clipRight = Math.Min(x1, (int)Clip.Right);
        int clipBottom = Math.Max(y0, (int)Clip.Bottom), clipTop = Math.Min(y1, (int)Clip.Top);
        if (clipRight <= clipLeft || clipTop <= clipBottom || color.A <= 0) return;
        Use(next);
        int height = Screen.Height;
        painter.Draw(next, new(x0, height - y1, x1, height - y0, clipLeft, height - clipTop, clipRight, height - clipBottom, u0, v0, u1, v1), color);
    }

    /// <summary>A turned sprite that covers this area of the matrix's coordinates.</summary>
    public void DrawTurned(Sprite sprite, in Affine toScreen, float left, float bottom, float right, float top, in Rgba color)
    {
        if (color.A <= 0 || Clip.IsEmpty) return;
        Use(sprite.Texture);
        painter.Draw(sprite, Affine.Join(toScreen, new() { A = right - left, D = top - bottom, X = left, Y = bottom }), Clip, color);
    }

    private void Use(Texture next)
    {
        Quads++;
        if (ReferenceEquals(next, texture)) return;
        if (texture != null) painter.Flush();
        texture = next;
        Calls++;
    }

    private static int Round(float x) => (int)MathF.Floor(x + 0.5f);
}

using System.Numerics;

namespace Engine;

/// <summary>
/// Covers the whole screen, calls back while it is covered, and uncovers it, by the real clock. It needs no camera, since the shop
/// switches them off. Nothing takes a touch before it can be seen again. Another wipe waits.
/// </summary>
public sealed class Wipe : IPending
{
    /// <summary>Seconds.</summary>
    private const float CoverTime = 0.35f, HoldTime = 0.08f;
    private const int Bands = 24;

    private static readonly Queue<Wipe> queue = [];
    private static readonly Rgba[] colors = [Rgba.Hex(0x281a2c), Rgba.Hex(0x3a2739), Rgba.Hex(0x513749)];

    private readonly string kind;
    private readonly Action? onCovered;
    private float time;
    private bool isCovered;

    static Wipe() => Host.OnReset(queue.Clear);

    private Wipe(string kind, Action? onCovered) => (this.kind, this.onCovered) = (kind, onCovered);

    public bool IsOver { get; private set; }

    /// <summary>Whether a wipe is running, or waiting to.</summary>
    public static bool IsAny => queue.Count > 0;

    /// <summary>"wind" sweeps across in streaks, "ripple" closes from above and below.</summary>
    public static Wipe Start(string kind, Action? onCovered = null)
    {
        var wipe = new Wipe(kind, onCovered);
        queue.Enqueue(wipe);
        return wipe;
    }

    /// <summary>Whether a place of the screen can't be touched: it is hidden, or about to be.</summary>
    internal static bool Hides(Vector2 point)
    {
        if (!queue.TryPeek(out var wipe)) return false;
        int band = Math.Clamp((int)(point.Y / Screen.Height * Bands), 0, Bands - 1);
        return !wipe.isCovered || queue.Count > 1 || point.X >= wipe.Left(band);
    }

    internal static void Run()
    {
        if (!queue.TryPeek(out var wipe)) return;
        wipe.time += Clock.RealDt;
        if (!wipe.isCovered && wipe.time >= CoverTime)
        {
            (wipe.isCovered, wipe.time) = (true, CoverTime);
            try { wipe.onCovered?.Invoke(); }
            catch (Exception e) { Log.Error(e); }
        }
        if (wipe.time < 2 * CoverTime + HoldTime) return;
        wipe.IsOver = true;
        queue.Dequeue();
    }

    internal static void Draw(Batch batch)
    {
        if (!queue.TryPeek(out var wipe) || !Sprites.HasShelf("gui_atlas")) return;
        var fill = Sprites.Fill("gui_atlas");
        float height = Screen.Height / (float)Bands;
        for (int i = 0; i < Bands; i++)
            batch.Draw(fill, wipe.Left(i), i * height, wipe.Right(i), (i + 1) * height, colors[i % colors.Length]);
    }

    /// <summary>Where a band ends on the right: it covers the screen from the left, and leaves it in the same way.</summary>
    private float Right(int band) => Reach(time, band);

    private float Left(int band) => Reach(time - CoverTime - HoldTime, band);

    private float Reach(float since, int band)
    {
        // Each band starts a little later than its neighbour, so that the edge is ragged like a gust or a wave.
        float lag = kind == "ripple" ? MathF.Abs(band + 0.5f - Bands / 2f) / Bands : band * 7 % Bands / (float)Bands * 0.5f;
        return Ease.Value(EaseKind.InOutSine, Math.Clamp(since / CoverTime * 1.5f - lag, 0, 1)) * Screen.Width;
    }
}

namespace Engine;

/// <summary>
/// Covers the whole screen, calls back while it is covered, and uncovers it, by the real clock. It needs no camera, since the shop
/// switches them off. Until it has covered everything nothing takes touches; then what lies there next does. Another wipe waits.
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

    internal static bool ShutsScreen => queue.TryPeek(out var wipe) && (!wipe.isCovered || queue.Count > 1);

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
        float hidden = MathF.Min(1, wipe.time / CoverTime), shown = MathF.Max(0, (wipe.time - CoverTime - HoldTime) / CoverTime);
        float height = Screen.Height / (float)Bands;
        for (int i = 0; i < Bands; i++)
        {
            // Each band starts a little later than its neighbour, so that the edge is ragged like a gust or a wave.
            float lag = wipe.kind == "ripple" ? MathF.Abs(i + 0.5f - Bands / 2f) / Bands : i * 7 % Bands / (float)Bands * 0.5f;
            float right = Reach(hidden, lag) * Screen.Width, left = Reach(shown, lag) * Screen.Width;
            batch.Draw(fill, left, i * height, right, (i + 1) * height, colors[i % colors.Length]);
        }
    }

    private static float Reach(float share, float lag) => Ease.Value(EaseKind.InOutSine, Math.Clamp(share * 1.5f - lag, 0, 1));
}

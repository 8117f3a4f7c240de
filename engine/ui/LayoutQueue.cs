namespace Engine;

/// <summary>
/// Objects whose inside has changed: their children are placed and their size is fitted at the end of the frame, inner ones first.
/// </summary>
internal static class LayoutQueue
{
    /// <summary>Rounds of layout in one frame. Sizes that follow each other in a circle must not stop the game.</summary>
    private const int MostRounds = 50;

    private static readonly List<SceneObject> waiting = [];
    private static readonly List<(int Depth, SceneObject Object)> round = [];

    public static void Reset()
    {
        waiting.Clear();
        round.Clear();
    }

    public static void Add(SceneObject x)
    {
        if (x.AwaitsLayout) return;
        x.AwaitsLayout = true;
        waiting.Add(x);
    }

    public static void Run()
    {
        Canvas.InOrder();
        Run(null);
    }

    /// <summary>Only what stands under this object, itself included; none: all.</summary>
    public static void Run(SceneObject? top)
    {
        for (int i = 0; i < MostRounds && Gather(top); i++)
        {
            foreach (var (_, x) in round)
            {
                x.AwaitsLayout = false;
                if (!x.Exists() || !x.IsMade) continue;
                try { Arrange(x); }
                catch (Exception e) { Log.Error(e); }
            }
            round.Clear();
        }
    }

    private static bool Gather(SceneObject? top)
    {
        int kept = 0;
        for (int i = 0; i < waiting.Count; i++)
            if (Depth(waiting[i], top) is >= 0 and var depth) round.Add((depth, waiting[i]));
            else waiting[kept++] = waiting[i];
        waiting.RemoveRange(kept, waiting.Count - kept);
        round.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
        return round.Count > 0;
    }

    /// <summary>How deep it hangs; -1 when that is not under <paramref name="top"/>.</summary>
    private static int Depth(SceneObject x, SceneObject? top)
    {
        int depth = 0;
        bool isUnder = top == null;
        for (SceneObject? at = x; at != null; at = at.Parent, depth++) isUnder |= at == top;
        return isUnder ? depth : -1;
    }

    private static void Arrange(SceneObject x)
    {
        if (x.Rect is not { } rect) return;
        var fitted = x.Layout?.Place(rect.Size) ?? (x.Visual as Graphic)?.PreferredSize;
        if (rect.Fit == Fit.None || fitted is not { } need) return;
        var size = rect.Size;
        rect.Size = new((rect.Fit & Fit.Width) != 0 ? need.X : size.X, (rect.Fit & Fit.Height) != 0 ? need.Y : size.Y);
    }
}

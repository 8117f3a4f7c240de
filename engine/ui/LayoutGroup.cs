namespace Engine;

/// <summary>Places its active children. It works when something in it has changed, and never in between.</summary>
public abstract class LayoutGroup : Component
{
    private static readonly List<LayoutGroup> waiting = [];
    private bool isWaiting;

    internal static void Reset() => waiting.Clear();

    internal override void Attached()
    {
        Owner.Layout = this;
        Touch();
    }

    /// <summary>Asks to be laid out at the end of this frame.</summary>
    public void Touch()
    {
        if (isWaiting) return;
        isWaiting = true;
        waiting.Add(this);
    }

    /// <summary>Sets the places of its children, and its own size if it fits itself to them.</summary>
    protected abstract void Arrange();

    internal static void RunAll()
    {
        // Inner groups fit themselves before outer ones place them; a group that touches another one comes round again.
        for (int guard = 0; waiting.Count > 0 && guard < 10_000; guard++)
        {
            var group = waiting[^1];
            waiting.RemoveAt(waiting.Count - 1);
            group.isWaiting = false;
            if (!group.Exists() || !group.Owner.IsMade) continue;
            try { group.Arrange(); }
            catch (Exception e) { Log.Error(e); }
        }
    }
}

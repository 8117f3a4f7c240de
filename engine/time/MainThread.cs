using System.Collections.Concurrent;

namespace Engine;

/// <summary>The only door for other threads: what they post runs at the beginning of the next frame.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> posted = [];

    public static void Post(Action action) => posted.Enqueue(action);

    internal static void Reset() => posted.Clear();

    internal static void RunPosted()
    {
        for (int count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--)
            try { action(); }
            catch (Exception e) { Log.Error(e); }
    }
}

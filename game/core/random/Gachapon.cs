using Engine;

namespace Vostle;

/// <summary>A box of capsules drawn without putting them back, so that luck evens out over a whole box.</summary>
public sealed class Gachapon(bool auto_reset)
{
    private const int AnyCapsule = -1;

    public readonly List<Capsule> capsules = [];
    public bool auto_reset = auto_reset;
    public Action<int> on_pull = static _ => { };
    public Action on_reset = static () => { };

    public void Add(Capsule capsule) => capsules.Add(capsule);

    public void Clear() => capsules.Clear();

    public int GetNumPullsRemaining()
    {
        int n = 0;
        foreach (var capsule in capsules) n += capsule.quantity;
        return n;
    }

    public int GetNumRemainingOfID(int id)
    {
        int n = 0;
        foreach (var capsule in capsules)
            if (capsule.id == id) n += capsule.quantity;
        return n;
    }

    /// <summary>Draws a capsule, or takes the kind <paramref name="forced_capsule"/> even when none of it is left.</summary>
    public int Pull(RandomSource? rng = null, int forced_capsule = AnyCapsule)
    {
        int n = GetNumPullsRemaining();
        if (n < 1)
        {
            if (!auto_reset) throw new InvalidOperationException("can't pull from empty box");
            Reset();
            n = GetNumPullsRemaining();
        }
        var pulled = forced_capsule == AnyCapsule
            ? AtDraw((rng ?? EngineRandom.Source).Next(n))
            : capsules.Find(capsule => capsule.id == forced_capsule);
        if (pulled is null) throw new InvalidOperationException("invalid capsule chosen for pulling");
        pulled.quantity--;
        on_pull(pulled.id);
        return pulled.id;
    }

    public void Reset()
    {
        foreach (var capsule in capsules) capsule.Reset();
        on_reset();
    }

    /// <summary>Takes out what was drawn in earlier sessions. Attach the callbacks first: an emptied box refills and tells them.</summary>
    public void Load(IReadOnlyList<GachaHistoryEntry> history)
    {
        int remaining = GetNumPullsRemaining();
        foreach (var entry in history)
        {
            // A damaged save must not fill the box beyond its size.
            int quantity = Math.Max(0, entry.quantity);
            if (capsules.Find(capsule => capsule.id == entry.id) is { } drawn)
            {
                drawn.quantity -= quantity;
                remaining -= quantity;
            }
            if (remaining >= 1) continue;
            // Whoever hears of the refill may clear this very history, so the walk ends here.
            if (auto_reset) Reset();
            return;
        }
    }

    /// <summary>Cuts what a damaged save claims to what the box holds when it is full.</summary>
    public void Fit(IReadOnlyList<GachaHistoryEntry> history)
    {
        foreach (var entry in history)
            if (capsules.Find(capsule => capsule.id == entry.id) is { } capsule) entry.quantity = Math.Clamp(entry.quantity, 0, capsule.og_quantity);
    }

    private Capsule? AtDraw(int draw)
    {
        int sum = 0;
        foreach (var capsule in capsules)
            if (draw < (sum += capsule.quantity)) return capsule;
        return null;
    }
}

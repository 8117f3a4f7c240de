using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One capsule picture for each capsule that is left: a few in front, the others in the dark behind them.</summary>
public sealed partial class BoxListItem
{
    /// <summary>The number of capsules in the first and in the second row.</summary>
    private const int in_front = 5, behind_them = 6;
    /// <summary>Seconds in which a new capsule falls to its place, and an old one hops.</summary>
    private const float falls_for = 0.45f, hops_for = 0.35f;

    private List<GachaCapsuleView> capsule_views = [];

    public void SyncCapsules()
    {
        var old = capsule_views.ToList();
        capsule_views = [];
        List<int> ids = [.. product!.GetGachapon().capsules.SelectMany(static capsule => Enumerable.Repeat(capsule.id, capsule.quantity))];
        Util.Shuffle(ids);
        for (int i = 0; i < ids.Count; i++)
        {
            int known = old.FindIndex(view => view.GetID() == ids[i]);
            bool is_new = known < 0;
            var view = is_new ? Templates.Make<GachaCapsuleView>(capsule_fab, capsule_container) : old[known];
            if (is_new) view.Init(ids[i]);
            else old.RemoveAt(known);
            capsule_views.Add(view);
            view.Owner.SiblingIndex = 0;
            Lay(view, i, is_new);
        }
        foreach (var view in old) Destroy(view.Owner);
    }

    private static void Lay(GachaCapsuleView view, int i, bool is_new)
    {
        int depth = i < in_front ? 0 : i < in_front + behind_them ? 1 : 2;
        view.SetDepth(depth);
        var place = GetPlace(depth, i - depth switch { 0 => 0, 1 => in_front, _ => in_front + behind_them });
        var capsule = view.Owner;
        var rect = capsule.Get<Rectangle>()!;
        Tweens.Kill(capsule);
        if (is_new)
        {
            rect.Anchored = place;
            capsule.Slide(place, falls_for).From(new Vector2(place.X + EngineRandom.Range(-6, 7), EngineRandom.Range(20, 40))).Ease(EaseKind.OutBounce).Real();
        }
        else capsule.Jump(capsule.Position + place - rect.Anchored, EngineRandom.Range(4, 12), hops_for).Ease(EaseKind.Linear).Real();
    }

    /// <summary>A place inside the glass. Capsules lie in rows on each other, a little out of line.</summary>
    private static Vector2 GetPlace(int depth, int i)
    {
        int layer = i / 5;
        var (x, y) = depth switch { 0 => (15f * i, 29), 1 => (12.4f * i - 1, 20), _ => (14.5f * (i % 5) + 7 * layer + 1, 11 - 9 * layer) };
        return new(MathF.Round(x) + EngineRandom.Range(-1, 2), -(y - EngineRandom.Range(0, depth == 0 ? 3 : 5)));
    }

    private void Shake()
    {
        if (Tweens.IsAnimating(machine_walls)) return;
        machine_walls.PunchPosition(new(10 * EngineRandom.Range(-1f, 1f), 10 * EngineRandom.Range(0f, 1f)), 0.25f, 10, 1).Real();
        Tumble();
    }

    private void Tumble()
    {
        foreach (var view in capsule_views)
        {
            if (Tweens.IsAnimating(view.Owner)) continue;
            view.Owner.Jump(view.Owner.Position, EngineRandom.Range(5, 20), EngineRandom.Range(0.3f, 0.5f))
                .Ease(EaseKind.Linear).Delay(EngineRandom.Range(0f, 0.08f)).Real();
        }
    }
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Makes the sign for walking out golden and lets it hop until the player has reached the first outpost.</summary>
public sealed class BeckoningSign : Component
{
    /// <summary>Seconds between two rows of hops, and of a row.</summary>
    private const float rest_time = 1.5f, hop_time = 0.8f;
    /// <summary>Half swings a second.</summary>
    private const float hops = 4;

    /// <summary>Interface units.</summary>
    private static readonly Vector2 hop = new(0, 5);

    protected override void TurnedOn() => Run(Beckon());

    private IEnumerator<Wait> Beckon()
    {
        // The button sets its own colour in its first frame.
        yield return Wait.Frame;
        bool is_first_way = !VostleUtil.GetProfile().HasReachedFirstOutpost();
        Get<RaisedFace>()!.Color = is_first_way ? ButtonColor.GOLD : ButtonColor.PLUM;
        while (is_first_way)
        {
            yield return Wait.RealSeconds(rest_time);
            if (!Get<QVButton>()!.IsInteractable) continue;
            yield return Wait.For(Owner.PunchPosition(hop, hop_time, hops, elasticity: 0).Real());
        }
    }
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Makes the sign for walking out golden and lets it hop until the player has reached the first outpost.</summary>
public sealed class BeckoningSign : Component
{
    private const float patience = 1.5f, hop_time = 0.8f, hops = 4;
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
            yield return Wait.RealSeconds(patience);
            if (!Get<QVButton>()!.IsInteractable) continue;
            yield return Wait.For(Owner.PunchPosition(hop, hop_time, hops, elasticity: 0).Real());
        }
    }
}

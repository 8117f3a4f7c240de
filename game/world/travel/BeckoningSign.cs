using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A new player's team waits at home after its first defeats. The sign nods toward the road until somebody follows.</summary>
public sealed class BeckoningSign : Component
{
    private const float patience = 4, nod_time = 0.7f, nods = 4;
    private static readonly Vector2 nod = new(5, 0);

    protected override void TurnedOn()
    {
        if (!VostleUtil.GetProfile().HasReachedFirstOutpost()) Run(Beckon());
    }

    private IEnumerator<Wait> Beckon()
    {
        while (true)
        {
            yield return Wait.RealSeconds(patience);
            yield return Wait.For(Owner.PunchPosition(nod, nod_time, nods, elasticity: 0).Real());
        }
    }
}

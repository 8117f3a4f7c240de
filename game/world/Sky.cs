using Engine;

namespace Vostle;

/// <summary>
/// Holds what is written in the sky. A low screen shows none between the buttons and the map strip, but it is wide: there the writing stands
/// beside them.
/// </summary>
public sealed class Sky : Component
{
    private const int beside_counters = PlayInterface.width + 6, from_top = 4;

    protected override void Started()
    {
        var place = Get<Rectangle>()!;
        if (Screen.Height / EngineUtil.GetRootScale() < PlayInterface.bottom_height + place.Height - place.Y) place.Anchored = new(beside_counters, -from_top);
    }
}

using Engine;

namespace Vostle;

/// <summary>For looking at what a screen says while nobody knows the time.</summary>
internal sealed class NoNetwork : Component, IFrame
{
    public static void Begin() => Templates.Place(new("no_network") { new NoNetwork() });

    public void Frame(float dt) => QVTime.instance.NetworkNowSecs = -1;
}

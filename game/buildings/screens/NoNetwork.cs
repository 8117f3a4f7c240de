using Engine;

namespace Vostle;

/// <summary>Keeps the network's time unknown, to look at what a screen says then.</summary>
internal sealed class NoNetwork : Component, IFrame
{
    public static void Begin() => Templates.Place(new("no_network") { new NoNetwork() });

    public void Frame(float dt) => QVTime.instance.NetworkNowSecs = -1;
}

using Engine;

namespace Vostle;

/// <summary>Hides the game from a new player until the guide has said hello.</summary>
public sealed class FullscreenOverlay : Component
{
    protected override void Started()
    {
        if (VostleUtil.GetProfile().GetTutorialProgress("startup") > 0) Owner.Active = false;
    }
}

using Engine;

namespace Vostle;

/// <summary>The page about the player's data by itself, over the game.</summary>
public sealed class CCPAOverlay : Component
{
    private const float fade_time = 1;

    public CCPAPage page;

    protected override void Created() => page.Init(() =>
    {
        var group = Get<Group>()!;
        group.Interactable = false;
        group.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
    });
}

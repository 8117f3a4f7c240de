using Engine;

namespace Vostle;

/// <summary>The cover that hides the world while its map changes.</summary>
public sealed class TransitionOverlay : Component
{
    private const float fade_time = 0.5f;

    private bool was_accursed;

    public Image bg;
    public AccursedFlash? accursed_flash;

    public IEnumerator<Wait> FadeIn(bool is_accursed)
    {
        bg.Owner.Active = true;
        bg.Color = bg.Color with { A = 0 };
        yield return Wait.For(bg.Fade(1, fade_time).Real());
    }

    /// <summary>Uncovers the world. Of several accursed maps in a row only the first one flashes.</summary>
    public IEnumerator<Wait> FadeOut(bool is_accursed)
    {
        if (is_accursed && !was_accursed) AccursedFlash();
        was_accursed = is_accursed;
        yield return Wait.For(bg.Fade(0, fade_time).Real());
        bg.Owner.Active = false;
    }

    public void AccursedFlash() => accursed_flash?.Activate();
}

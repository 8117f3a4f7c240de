using Engine;

namespace Vostle;

/// <summary>Hides the world while its map changes.</summary>
public sealed class TransitionOverlay : Component
{
    public IEnumerator<Wait> FadeIn(bool is_accursed) { yield break; }

    public IEnumerator<Wait> FadeOut(bool is_accursed) { yield break; }

    public void AccursedFlash() { }
}

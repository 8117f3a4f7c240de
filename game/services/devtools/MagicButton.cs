using Engine;

namespace Vostle;

/// <summary>Nobody sees it: many taps begin the game anew from its first picture.</summary>
public sealed class MagicButton : Component, IClick
{
    private const int taps = 7;

    public int click_accum;

    public void Click(in PointerEvent e)
    {
        if (++click_accum == taps) Scenes.LoadAlone("empty", static () => Scenes.LoadAlone("preloader"));
    }
}

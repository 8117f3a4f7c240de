using Engine;

namespace Vostle;

/// <summary>A panel over the game that comes and goes with a movement.</summary>
public sealed class Dialog : Component
{
    /// <summary>After the closing movement, just before it is removed.</summary>
    public Action? OnClose;
    public Rectangle content;
    public bool close_on_back = true;
    public Blocker? blocker;
    public AudioClip? open_clip;
    public AudioClip? close_clip;
    /// <summary>The backdrop: a tap on it closes the dialog.</summary>
    public QVButton? overlay;
    public DialogTransition? tween;

    public void Open() { }

    public void Open(DialogTransition tween) { }

    public void Close() { }

    public void Close(DialogTransition tween) { }

    public void SetBlocking(bool do_block) => blocker?.SetBlocking(do_block);
}

using Engine;

namespace Vostle;

/// <summary>A panel over the game that comes and goes with a movement.</summary>
public sealed class Dialog : Component, IFrame
{
    private const float back_priority = 2;
    /// <summary>Seconds in which the game behind the panel grows dark and bright again.</summary>
    private const float dim_time = 0.25f;

    private bool is_closing;

    /// <summary>Told after the closing movement, just before the dialog is removed.</summary>
    public Action? OnClose;
    public Rectangle content;
    public bool close_on_back = true;
    public Blocker? blocker;
    public AudioClip? open_clip = AudioClips.Get("open_clip");
    public AudioClip? close_clip = AudioClips.Get("close_clip");
    /// <summary>The backdrop: a tap on it closes the dialog.</summary>
    public QVButton? overlay;
    public DialogTransition? tween;

    protected override void Started()
    {
        if (overlay != null) overlay.OnClick += Close;
        EngineUtil.GetKeyEvents()?.AddListener(Key.Escape, Back, back_priority);
    }

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Back, back_priority);

    public void Frame(float dt) => tween?.Step(dt);

    public void Open() => Open(new SlideIn(this));

    public void Open(DialogTransition tween)
    {
        is_closing = false;
        Get<Image>()?.Fade(Tone.Dimmer.A, dim_time).From(0).Real();
        Begin(tween, open_clip, () =>
        {
            if (!is_closing) SetBlocking(false);
        });
    }

    public void Close() => Close(new SlideOut(this));

    public void Close(DialogTransition tween)
    {
        if (is_closing) return;
        is_closing = true;
        Get<Image>()?.Fade(0, dim_time).Real();
        Begin(tween, close_clip, () =>
        {
            OnClose.Raise();
            Pool.Return(Owner);
        });
    }

    private void Begin(DialogTransition tween, AudioClip? clip, Action on_complete)
    {
        SetBlocking(true);
        this.tween = tween;
        EngineUtil.GetAudioPlayer()?.Play(clip);
        tween.Start(on_complete);
    }

    public void SetBlocking(bool do_block) => blocker?.SetBlocking(do_block);

    private bool Back()
    {
        if (!close_on_back) return true;
        Close();
        return false;
    }
}

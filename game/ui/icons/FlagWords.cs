using Engine;

namespace Vostle;

/// <summary>
/// The words beside an icon of the column. They lie over the sky, so after a moment they draw in behind their icon, and come out again under
/// a pointer or a first tap.
/// </summary>
public sealed class FlagWords : Component, IFrame, IEnter, IDown
{
    private const float reading_time = 6, slide_time = 0.2f;

    private float ttl = reading_time;
    private bool is_out = true;
    private SystemMessages? messages;

    /// <summary>What can be had only for seconds stays to be read.</summary>
    public bool is_urgent;
    /// <summary>The icon's own place in the column.</summary>
    public SceneObject flag;
    /// <summary>Cuts off what is behind the icon.</summary>
    public SceneObject drawer;
    public SceneObject words;
    /// <summary>Over the icon while its words are in: the first tap only shows them.</summary>
    public Image lid;
    /// <summary>The words can be pressed like the icon.</summary>
    public Image reach;

    protected override void Started() => messages = Objects.Find<SystemMessages>();

    public void Enter(in PointerEvent e) => Ask();

    /// <summary>The pointer may have rested here since the words went in.</summary>
    public void Down(in PointerEvent e) => Ask();

    private void Ask()
    {
        ttl = reading_time;
        Show(true);
        lid.TakesTouches = false;
    }

    public void Frame(float dt)
    {
        ttl -= Clock.RealDt;
        // Beside a lower icon is the place for news, and beside both that for large words.
        bool is_in_the_way = messages?.HasMoment == true || flag.SiblingIndex > 0 && messages?.IsSkyTaken == true;
        Show((is_urgent || ttl > 0) && !is_in_the_way);
        // Then a tap can't bring them out, and would do nothing.
        lid.TakesTouches = !is_out && !is_in_the_way;
    }

    private void Show(bool is_out)
    {
        if (this.is_out == is_out) return;
        this.is_out = is_out;
        reach.TakesTouches = is_out;
        Tweens.Kill(words);
        drawer.Active = true;
        var slide = words.SlideX(is_out ? 0 : -drawer.Get<Rectangle>()!.Width, slide_time).Real();
        if (!is_out) slide.OnComplete(() => drawer.Active = false);
    }
}

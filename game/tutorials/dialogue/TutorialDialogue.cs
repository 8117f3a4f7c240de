using Engine;

namespace Vostle;

/// <summary>Speech bubbles of the guide, and short messages. They go on while the game is paused.</summary>
public sealed partial class TutorialDialogue : Component, IFrame, IClick
{
    internal const float usual_font_size = 10;

    private const int logged_letters = 20;
    /// <summary>After dialogs, before whatever is dimmed.</summary>
    private const float back_priority = 1.5f;
    private const float breath = 0.5f;
    private const float double_click = 0.4f, second_thought = 0.3f, double_click_size = 30, way_time = 0.25f;

    /// <summary>Above the lower edge of the screen: for who waits for an answer, and for who only tells something.</summary>
    internal const int lowest = 5, above_navigation = 50;

    private double told_at = double.MinValue;
    private int bottom_place = lowest;

    public Template tutorial_message_fab;
    public Template tutorial_message_top_fab;
    public SceneObject top_container;
    public SceneObject bottom_container;
    /// <summary>All the rest of the screen.</summary>
    public SceneObject beside;
    /// <summary>Those that are shown, oldest first.</summary>
    public readonly List<TutorialDialogueMessage> active_messages = [];
    public float font_size = usual_font_size;

    /// <summary>Somebody speaks by himself, or takes a breath between two bubbles: nothing comes over it. Who asks for a deed may be waiting for just that.</summary>
    public bool IsTelling => Clock.RealNow - told_at < breath;

    protected override void Started() => EngineUtil.GetKeyEvents()?.AddListener(Key.Escape, Back, back_priority);

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Back, back_priority);

    /// <summary>The back key answers a bubble that waits for a tap and could be tapped.</summary>
    private bool Back()
    {
        if (active_messages.Find(static bubble => bubble.IsWaiting && bubble.IsInReach()) is not { } waiting) return true;
        waiting.Close();
        return false;
    }

    /// <summary>While a lesson has shut the interface, or a half of it, a tap beside a bubble is meant for it.</summary>
    public void Click(in PointerEvent e)
    {
        if (beside.Active) active_messages.Find(static bubble => bubble.IsWaiting)?.Click(e);
    }

    /// <summary>
    /// The second half of a double click is for nobody: neither for what lay under the bubble nor for the next one. After the last one of a talk also
    /// a slower tap, meant for a bubble that doesn't come.
    /// </summary>
    public void SpareFromDoubleClick(in PointerEvent e, bool is_talk)
    {
        var place = Templates.Place(new SceneObject("double_click") { Rectangle.Middle(double_click_size, double_click_size), new Image { Color = Rgba.Clear, TakesTouches = true }, new Button() }, Owner);
        place.WorldPosition = Ui.ViewOf(Owner)!.ToWorld(e.Position);
        Run(GiveFree(place, is_talk));
    }

    private IEnumerator<Wait> GiveFree(SceneObject place, bool is_talk)
    {
        yield return Wait.RealSeconds(double_click);
        if (is_talk && active_messages.TrueForAll(static bubble => bubble.will_destroy)) yield return Wait.RealSeconds(second_thought);
        Destroy(place);
    }

    /// <summary>Negative seconds: until it is tapped or dismissed. The result ends when the bubble begins to close.</summary>
    public IPending Say(
        string message, double ttl, bool is_skippable = true, DialogueCharacter character = DialogueCharacter.NONE,
        DialogueExpression expression = DialogueExpression.NORMAL, DialoguePosition position = DialoguePosition.BOTTOM)
    {
        bool is_bottom = position == DialoguePosition.BOTTOM;
        var container = is_bottom ? bottom_container : top_container;
        var bubble = Templates.Make<TutorialDialogueMessage>(is_bottom ? tutorial_message_fab : tutorial_message_top_fab, container);
        bubble.text.Size = font_size;
        bubble.Init(message, ttl, is_skippable, character, expression, position);
        bubble.on_destroy += () =>
        {
            active_messages.Remove(bubble);
            KeepNavigationFree();
        };
        active_messages.Add(bubble);
        KeepNavigationFree();
        NoteTelling();
        SyncPortrait(bubble, container);
        Log.Info("[TUT]: " + message[..Math.Min(message.Length, logged_letters)]);
        return Run(bubble.Show());
    }

    /// <summary>Only when nobody speaks.</summary>
    public void MaybeSay(string message, double ttl, bool is_skippable)
    {
        if (active_messages.Count == 0) Say(message, ttl, is_skippable);
    }

    /// <summary>Ugly: at once, without a movement.</summary>
    public void Dismiss(bool ugly)
    {
        foreach (var bubble in active_messages)
            if (ugly) Destroy(bubble.Owner);
            else bubble.Close();
        active_messages.Clear();
    }

    /// <summary>For the bubbles that follow.</summary>
    public void SetFontSize(float size) => font_size = size;

    public void Frame(float dt)
    {
        ForgetPortraitWhenSilent();
        NoteTelling();
        beside.Active = active_messages.Exists(static bubble => bubble.IsWaiting) && IsInterfaceShut;
    }

    /// <summary>What goes by itself costs no tap there.</summary>
    private void KeepNavigationFree()
    {
        if (!active_messages.Exists(static bubble => bubble.position == DialoguePosition.BOTTOM)) return;
        int place = active_messages.Exists(static bubble => bubble.position == DialoguePosition.BOTTOM && bubble.has_infinite_ttl) ? lowest : above_navigation;
        if (place == bottom_place) return;
        bottom_place = place;
        Tweens.Kill(bottom_container);
        // Others are still to be seen there.
        if (bottom_container.Children.Count > 1) bottom_container.SlideY(place, way_time).Real();
        else bottom_container.Get<Rectangle>()!.Y = place;
    }

    private void NoteTelling()
    {
        if (active_messages.Exists(static bubble => bubble.IsTelling)) told_at = Clock.RealNow;
    }

    private static bool IsInterfaceShut => VostleUtil.GetTopBlocker() is { part_1.Active: true } || VostleUtil.GetBottomBlocker() is { work_area.Active: true };
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Shows a tip when the pointer rests on its object.</summary>
public class Tooltipped : Component, IFrame, IEnter, IExit
{
    /// <summary>Seconds after which a tip closes by itself: the mouse was left there.</summary>
    private const double longest = 20;
    /// <summary>Seconds between two looks at what lies under the pointer.</summary>
    private const double between_looks = 0.25;

    private readonly List<SceneObject> hits = [];
    private SceneObject? tooltip_go;
    private string tip = "";
    private HorizontalAlignment h_align;
    private VerticalAlignment v_align;
    private Vector2 offset;
    private Vector2 shown_at;
    private double last_queue_time = -1;
    private double shown_since, next_look;
    private double min_hover_time = 0.2f;

    /// <summary>What the bubble stands beside, when it would cover something beside its own object.</summary>
    public SceneObject? beside;

    public void Init(string tip, HorizontalAlignment h_align, VerticalAlignment v_align, Vector2 offset) =>
        (this.tip, this.h_align, this.v_align, this.offset) = (tip, h_align, v_align, offset);

    public void Init(string tip) => Init(tip, HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);

    public static Tooltipped Saying(string words)
    {
        var tip = new Tooltipped();
        tip.Init(words);
        return tip;
    }

    public bool IsShown => tooltip_go.Exists();

    public void SetMinHoverTime(float min_hover_time) => this.min_hover_time = min_hover_time;

    public virtual void Enter(in PointerEvent e) => last_queue_time = Clock.RealNow;

    public virtual void Exit(in PointerEvent e) => Hide();

    protected override void TurnedOff() => Hide();

    protected override void Destroyed() => Hide();

    public virtual void Frame(float dt)
    {
        if (last_queue_time > 0 && last_queue_time < Clock.RealNow - min_hover_time)
        {
            // Meanwhile a card may have come over the object, or the shop, behind which no camera shows it.
            if (IsLeft()) Hide();
            else Show();
        }
        // When its object is dragged away, the tip would lie over something else.
        else if (IsShown && (!Ui.Covers(Owner, shown_at) || Clock.RealNow - shown_since > longest || IsTimeToLook() && IsLeft())) Hide();
    }

    private bool IsTimeToLook()
    {
        if (Clock.RealNow < next_look) return false;
        next_look = Clock.RealNow + between_looks;
        return true;
    }

    /// <summary>Whether something else lies under the pointer now. A resting mouse gets no event when a card comes over the object.</summary>
    private bool IsLeft()
    {
        Ui.Hits(Input.Pointer, hits);
        return hits is not [var top, ..] || !IsPart(top, Owner) && !IsPart(Owner, top);
    }

    private static bool IsPart(SceneObject x, SceneObject whole)
    {
        for (var at = x; at != null; at = at.Parent)
            if (at == whole) return true;
        return false;
    }

    protected void Show()
    {
        last_queue_time = -1;
        if (tip == "" || IsShown) return;
        tooltip_go = Objects.Find<TooltipHost>()?.Spawn(beside ?? Owner, tip, h_align, v_align, offset);
        (shown_at, shown_since, next_look) = (Ui.Centre(Owner), Clock.RealNow, Clock.RealNow + between_looks);
    }

    public void Hide()
    {
        tooltip_go.OrNone()?.Get<Tooltip>()!.PrettyDespawn();
        (tooltip_go, last_queue_time) = (null, -1);
    }
}

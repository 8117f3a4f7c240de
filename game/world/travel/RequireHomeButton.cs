using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// A button for what is possible only at home. Elsewhere the first press asks, and a second one sends the party there. Once the party has arrived,
/// the button nods.
/// </summary>
public sealed class RequireHomeButton : Component, IFrame
{
    /// <summary>Seconds for which the button waits for the second press.</summary>
    private const float confirm_time = 2;
    private const float dimmer_alpha = 139 / 255f;
    /// <summary>Seconds of the nodding, and its half swings a second.</summary>
    private const float nod_time = 1.6f, nods = 4;

    /// <summary>By which share the button grows while it nods.</summary>
    private static readonly Vector2 nod = new(0.12f, 0.12f);

    /// <summary>Seconds left for the second press; 0 before the first one.</summary>
    private float button_click_ttl;
    private bool is_on_the_way;
    private string og_text = "";
    private SceneObject? overlay_highlighter_go;
    private ButtonColor og_color;
    private Sprite? og_icon;
    private Action action;

    public World world;
    public PlayScene play_scene;
    public Template overlay_highlighter_fab;
    public Label text;
    /// <summary>None for buttons that are no raised plates.</summary>
    public RaisedFace? face;
    /// <summary>Shows a house while the button asks.</summary>
    public Image? icon;

    protected override void Created() => Get<QVButton>()!.OnClick += OnClick;

    private bool IsHome => world.GetCurrentChunk()?.idx.IsHome() == true;

    public void Init(Action action)
    {
        (this.action, og_text) = (action, text.Text);
        if (face != null) og_color = face.Color;
        og_icon = icon?.Sprite;
    }

    private void OnClick()
    {
        if (play_scene.world_generator.IsTransitioning()) return;
        if (IsHome) action.Raise();
        else if (button_click_ttl <= 0) Ask();
        else
        {
            play_scene.DespawnAndRespawnAtHome();
            StopAsking();
            is_on_the_way = true;
        }
    }

    private void Ask()
    {
        button_click_ttl = confirm_time;
        Look("GO HOME?", ButtonColor.GOLD, Skin.Sprite("icon_home"));
        var highlighter = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        highlighter.Init(Get<Rectangle>()!, dimmer_alpha, StopAsking);
        overlay_highlighter_go = highlighter.Owner;
    }

    private void StopAsking()
    {
        button_click_ttl = 0;
        Look(og_text, og_color, og_icon);
        RemoveHighlighter();
    }

    private void Look(string words, ButtonColor color, Sprite? picture)
    {
        text.Text = words;
        if (face != null) face.Color = color;
        if (icon != null) icon.Sprite = picture;
    }

    /// <summary>Shows the player where the button is that the party was sent home for.</summary>
    private void Beckon()
    {
        is_on_the_way = false;
        if (face != null) face.Color = ButtonColor.GOLD;
        Owner.PunchScale(nod, nod_time, nods, 0).Real();
    }

    public void Frame(float dt)
    {
        if (is_on_the_way && IsHome && !play_scene.world_generator.IsTransitioning()) Beckon();
        if (button_click_ttl <= 0) return;
        button_click_ttl -= Clock.RealDt;
        if (button_click_ttl <= 0) EndByItself();
    }

    protected override void TurnedOff()
    {
        is_on_the_way = false;
        if (button_click_ttl > 0) EndByItself();
    }

    private void EndByItself()
    {
        overlay_highlighter_go.OrNone()?.Get<OverlayHighlighter>()!.GoByItself();
        StopAsking();
    }

    private void RemoveHighlighter()
    {
        overlay_highlighter_go.OrNone()?.Get<OverlayHighlighter>()!.PrettyDestroy();
        overlay_highlighter_go = null;
    }
}

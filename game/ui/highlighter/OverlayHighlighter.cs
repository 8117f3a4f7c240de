using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Dims the screen around one thing, which can still be touched.</summary>
public sealed partial class OverlayHighlighter : Component, ILate
{
    private const float fade_time = 0.25f, back_priority = 1;

    private bool is_destroying;
    private Action? on_click;
    private Rectangle subject;
    private Rectangle[]? panels;
    private Image[]? dark;

    public Rectangle left;
    public Rectangle right;
    public Rectangle top;
    public Rectangle bottom;
    /// <summary>Darkens what a button leaves free at its round corners.</summary>
    public Image corners;

    private Rectangle[] Panels => panels ??= [left, right, top, bottom];

    private Image[] Dark => dark ??= [.. Panels.Select(static panel => panel.Get<Image>()!), corners];

    protected override void Started() => EngineUtil.GetKeyEvents()?.AddListener(Key.Escape, Back, back_priority);

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Back, back_priority);

    public void Init(Rectangle subject, float target_alpha, Action? on_click)
    {
        (this.subject, this.on_click) = (subject, on_click);
        Surround();
        foreach (var image in Dark)
        {
            image.Color = Rgba.Black with { A = target_alpha };
            image.Fade(target_alpha, fade_time).From(0).Real();
        }
        foreach (var panel in Panels) panel.Get<Button>()!.OnClick += Leave;
    }

    /// <summary>Follows the subject, which may move, and the screen, which may change. A subject that went back into its pool stands nowhere.</summary>
    public void Late(float dt)
    {
        if (subject.Exists() && subject.Owner.Parent is { IsLive: true }) Surround();
        // Nothing is dark over the card of a new monster, unless it points at something on that card.
        bool is_shown = !Pauser.instance.IsHeldBy(DropMessages.pause_tag) || subject.Exists() && subject.Owner.GetInParents<DropMessages>() != null;
        foreach (var image in Dark) image.Owner.Active = is_shown;
        CountShutTime(is_shown);
    }

    private void Surround()
    {
        // While the shop is open no camera shows what lies under it.
        if (Ui.ViewOf(Owner) is not { } camera) return;
        float scale = Owner.GetInParents<Canvas>()!.UnitPixels;
        var (lower_left, upper_right) = (camera.ToScreen(At(subject.Min)) / scale, camera.ToScreen(At(subject.Max)) / scale);
        var rest = Owner.Parent!.Get<Rectangle>()!.Size - upper_right;

        left.EdgeMax = new(lower_left.X, 0);
        right.EdgeMin = new(-rest.X, 0);
        top.EdgeMin = new(lower_left.X, -rest.Y);
        top.EdgeMax = new(-rest.X, 0);
        bottom.EdgeMin = new(lower_left.X, 0);
        bottom.EdgeMax = new(-rest.X, lower_left.Y);
        var inside = corners.Get<Rectangle>()!;
        (inside.EdgeMin, inside.EdgeMax) = (lower_left, -rest);
    }

    private Vector2 At(Vector2 corner) => subject.Owner.Matrix.At(corner.X, corner.Y);

    /// <summary>Adds something that a tap on the dark does, but the back key doesn't.</summary>
    public void Answer(Action tell)
    {
        foreach (var panel in Panels) panel.Get<Button>()!.OnClick += tell;
    }

    private void Leave()
    {
        if (!is_destroying) on_click.Raise();
    }

    /// <summary>Takes the back key as a tap on the dark.</summary>
    private bool Back()
    {
        if (is_destroying || on_click == null) return true;
        Leave();
        return false;
    }

    public void PrettyDestroy()
    {
        if (is_destroying) return;
        is_destroying = true;
        foreach (var image in Dark) image.Fade(0, fade_time).Real();
        Tweens.Later(fade_time, () => Destroy(Owner)).Real().Bind(Owner);
    }

    /// <summary>For when nobody has ended it: somebody may just be tapping on the dark.</summary>
    public void GoByItself()
    {
        PrettyDestroy();
        Tweens.Later(fade_time, Input.GiveTimeToSee).Real();
    }
}

using Engine;

namespace Vostle;

/// <summary>Lets the back key press the button beside it while that can be seen and touched.</summary>
public sealed class AndroidBackButton : Component
{
    /// <summary>The back buttons that could be touched when the key went down: a button that a pressed one uncovers was not meant.</summary>
    private static List<AndroidBackButton> in_reach = [];
    private static long asked_at = -1;

    static AndroidBackButton() => Host.OnReset(static () => (in_reach, asked_at) = ([], -1));

    /// <summary>The camera that shows the button. If none is given, it is found.</summary>
    public Camera? camera;

    protected override void Started() => EngineUtil.GetKeyEvents()!.AddListener(Key.Escape, Asked, 0);

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Asked, 0);

    private bool Asked()
    {
        if (asked_at != Clock.FrameNumber)
            (in_reach, asked_at) = (Objects.FindAll<AndroidBackButton>().FindAll(static one => IsInReach(one.Get<Button>()!, one.camera)), Clock.FrameNumber);
        if (in_reach.Contains(this)) Press(Get<Button>()!, camera);
        return true;
    }

    internal static void Press(Button button, Camera? camera = null)
    {
        if (!IsInReach(button, camera)) return;
        EngineUtil.GetKeyEvents()!.NoteBackPress();
        button.OnClick.Raise();
    }

    /// <summary>Whether a button is on, shown and not covered.</summary>
    internal static bool IsInReach(Button button, Camera? camera = null)
    {
        if (!button.Owner.IsLive || !button.IsInteractable || (camera ?? Ui.ViewOf(button.Owner)) is not { } view) return false;
        var rect = button.Get<Rectangle>()!;
        // A little below the middle of the upper edge: what covers a button mostly covers that.
        var probe = button.Owner.Matrix.At((rect.Min.X + rect.Max.X) / 2, rect.Max.Y - rect.Size.Y * 0.1f);
        var hits = Ui.Hits(view.ToScreen(probe));
        // Small buttons have a child that widens their reach.
        return hits.Count > 0 && (hits[0] == button.Owner || hits[0].Parent == button.Owner);
    }
}

using Engine;

namespace Vostle;

/// <summary>Looks after the saved profile, then loads the game behind a picture.</summary>
public sealed class Preloader : Component, IFrame
{
    /// <summary>The part of the picture that has to be seen, in its own pixels.</summary>
    private const float base_width = 256, base_height = 434;
    /// <summary>Frames over which the bar's progress is averaged.</summary>
    private const int most_samples = 100;

    private readonly Queue<float> progress_history = [];
    /// <summary>The game below the picture goes on as if it was not there, its lessons too. Nobody means to press what he can't see.</summary>
    private readonly IDisposable block = Input.BlockAll();
    private SceneLoad? load_op;

    public Camera camera;
    public Canvas canvas;
    public Image loader_bg_img;
    public Rectangle fill;
    public Group error_message_group;
    public Label error_text;

    protected override void Started()
    {
        PositionAndScale();
        Run(LoadBehindPicture());
    }

    protected override void Destroyed() => block.Dispose();

    /// <summary>Reading a long game takes a while, so the picture shows first.</summary>
    private IEnumerator<Wait> LoadBehindPicture()
    {
        yield return Wait.Frame;
        LoadPlayScene(true);
    }

    /// <summary>The largest whole magnification that fits.</summary>
    public void PositionAndScale()
    {
        float scale = MathF.Max(1, MathF.Min(MathF.Floor(Screen.Width / base_width), MathF.Floor(Screen.Height / base_height)));
        canvas.UnitPixels = scale;
        camera.HalfHeight = Screen.Height / scale * 0.5f / EngineUtil.pixels_per_unit;
        fill.SetAnchors(default, new(0, 1));
        loader_bg_img.Sprite = Sprites.Get("loading", "loader_background");
        loader_bg_img.SetNativeSize();
    }

    public void LoadPlayScene(bool is_delayed)
    {
        try { ResetSaveIfDidntCompleteOnboarding(); }
        catch (Exception e)
        {
            ShowError(e);
            return;
        }
        AttributionBootstrapper.instance.StopTracking();
        VostleAnalytics.AppStart();
        Tweens.Later(is_delayed ? 2 : 0, () =>
        {
            if (this.Exists()) load_op = Scenes.Load("play", () => Run(Leave()));
        }).Real();
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(1.5f);
        yield return Wait.For(canvas.Get<Group>()!.Fade(0, 0.5f));
        Scenes.Unload("preloader");
    }

    internal void ShowError(Exception e)
    {
        block.Dispose();
        Log.Warning($"The profile could not be loaded: {e.Message}");
        error_text.Text = SaveCorruptionMessages.message;
        error_message_group.Owner.Active = true;
        error_message_group.Fade(1, 0.5f);
        VostleAnalytics.ErrorDialog("load_fail");
    }

    /// <summary>A save that was left during the very first steps starts over, from the first question on.</summary>
    private static void ResetSaveIfDidntCompleteOnboarding()
    {
        var profile = VostleUtil.GetProfile();
        if (!profile.HasInited()) throw new InvalidDataException("profile hasn't inited");
        if (profile.GetTutorialProgress("startup") < 1 && profile.data.character_inventory.Count > 0) profile.Reset();
    }

    public void Frame(float dt)
    {
        if (load_op == null) return;
        progress_history.Enqueue(load_op.Progress);
        if (progress_history.Count > most_samples) progress_history.Dequeue();
        fill.AnchorMax = new(load_op.Progress >= 1 ? 1 : progress_history.Average(), 1);
    }
}

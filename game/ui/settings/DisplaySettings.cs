using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Full screen or a window, and how large.</summary>
public sealed class DisplaySettings : Component
{
    private List<string> fullscreen_resolutions = [];
    private List<string> windowed_resolutions = [];

    public DropDown resolution_dropdown;
    /// <summary>On: full screen.</summary>
    public SlideToggle windowed_toggle;
    public Button apply_button;
    public Action? on_apply;

    public void Init(Action on_apply) => this.on_apply = on_apply;

    protected override void Created()
    {
        fullscreen_resolutions = [.. GetValidFullscreenResolutions().Select(ResolutionToString)];
        windowed_resolutions = [.. GetValidWindowedResolutions().Select(ResolutionToString)];
        windowed_toggle.onValueChangedInteractive += _ => SyncResolutionOptions();
        apply_button.OnClick += ApplyChanges;
    }

    protected override void TurnedOn()
    {
        windowed_toggle.isOn = App.IsFullScreen;
        SyncResolutionOptions();
    }

    /// <summary>The only size of a full screen is that of its display.</summary>
    public static IReadOnlyList<(int width, int height)> GetValidFullscreenResolutions() => [App.DisplaySize];

    /// <summary>The sizes of windows are upright like the game, so that none has empty sides.</summary>
    public static IReadOnlyList<(int width, int height)> GetValidWindowedResolutions() => App.WindowSizes;

    public void SyncResolutionOptions()
    {
        var options = windowed_toggle.isOn ? fullscreen_resolutions : windowed_resolutions;
        resolution_dropdown.SetOptions(options);
        resolution_dropdown.SetQuietly(options.IndexOf(GetNearestCandidateResolution()));
        apply_button.Interactable = options.Count > 0;
    }

    /// <summary>The offered size that is nearest to the window's; "" when there is nothing to choose from.</summary>
    public string GetNearestCandidateResolution()
    {
        var (width, height) = App.WindowSize;
        return resolution_dropdown.Options.MinBy(option =>
        {
            var (w, h) = StringToResolution(option);
            return Math.Abs(width - w) + Math.Abs(height - h);
        }) ?? "";
    }

    public void ApplyChanges()
    {
        var size = StringToResolution(resolution_dropdown.Options[resolution_dropdown.Value]);
        App.IsFullScreen = windowed_toggle.isOn;
        if (!windowed_toggle.isOn) App.WindowSize = size;
        on_apply.Raise();
    }

    public static string ResolutionToString((int width, int height) resolution) => $"{resolution.width}x{resolution.height}";

    public static (int width, int height) StringToResolution(string text)
    {
        string[] parts = text.Split('x');
        return (int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}

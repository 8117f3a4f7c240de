using Engine;

namespace Vostle;

/// <summary>An image that shows while the toggle beside it is off.</summary>
public sealed class ImageToggle : Component
{
    public AudioClip? toggle_sfx = AudioClips.Get("toggle_sfx");

    protected override void Started()
    {
        var toggle = Get<Toggle>()!;
        Show(toggle.IsOn);
        toggle.OnChange += Changed;
    }

    private void Changed(bool is_on)
    {
        Show(is_on);
        EngineUtil.GetAudioPlayer()?.Play(toggle_sfx);
    }

    private void Show(bool is_on) => Get<Image>()!.Enabled = !is_on;
}

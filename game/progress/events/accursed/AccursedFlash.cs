using Engine;

namespace Vostle;

/// <summary>Lightning, when the party enters an accursed map.</summary>
public sealed class AccursedFlash : Component
{
    private const float fade_time = 1.5f;

    public AudioClip accursed_sfx;
    public Image flash_bg;
    public bool is_activating;

    public void Activate()
    {
        if (!is_activating && IsLive) Run(Flash());
    }

    private IEnumerator<Wait> Flash()
    {
        is_activating = true;
        try
        {
            EngineUtil.GetAudioPlayer()?.Play(accursed_sfx);
            flash_bg.Owner.Active = true;
            flash_bg.Color = Rgba.White;
            yield return Wait.For(flash_bg.Tint(Rgba.Black with { A = 0 }, fade_time).Ease(EaseKind.OutQuart).Real());
        }
        finally
        {
            flash_bg.Owner.Active = is_activating = false;
        }
    }
}

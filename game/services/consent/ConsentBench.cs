using Engine;

namespace Vostle;

/// <summary>What a new player sees first.</summary>
public class ConsentBench : ScreenBench
{
    protected static GDPROverlay Overlay => Objects.Find<GDPROverlay>()!;

    public override void Open()
    {
        // With a party, since all benches have one.
        ReadyPlayer.Make(VostleUtil.GetProfile());
        VostleUtil.GetProfile().data.has_given_gdpr_consent = false;
        Scenes.LoadAlone("play", Answer);
        Until("it is asked", static () => Objects.Find<GDPROverlay>() != null);
        CheckPixels();
        CheckTexts();
    }

    protected virtual void Answer() { }
}

/// <summary>The box is ticked, so one may play.</summary>
public sealed class ConsentGivenBench : ConsentBench
{
    protected override void Answer() => Tweens.Later(0.2f, static () => Overlay.consent_toggle.SetOn(true)).Real();
}

/// <summary>The page about the player's data, before the choice.</summary>
public sealed class ConsentDataBench : ConsentBench
{
    protected override void Answer() => Tweens.Later(0.2f, static () => Overlay.opt_out_button.Press()).Real();
}

/// <summary>The same page after the player has opted out.</summary>
public sealed class ConsentOptOutBench : ConsentBench
{
    protected override void Answer() => Tweens.Later(0.2f, static () =>
    {
        Overlay.opt_out_button.Press();
        Overlay.ccpa_page.opt_out_button.Press();
    }).Real();
}

using Engine;

namespace Vostle;

public sealed partial class SettingsScene
{
    private const int monsters_before_codes = 5;

    private BottomBlocker? blocker;

    public TextField promo_code_input;
    public QVButton redeem_button;

    /// <summary>Players who have only just begun see no field for codes.</summary>
    private void InitPromoCodes()
    {
        var profile = VostleUtil.GetProfile();
        if (!profile.HasReachedFirstOutpost() || profile.data.character_inventory.Count <= monsters_before_codes)
            promo_code_input.Owner.Parent!.Active = false;
        redeem_button.OnClick += Redeem;
    }

    private void Redeem()
    {
        SetBlocking(true);
        var loader = redeem_button.Get<AsyncButton>()!;
        loader.StartLoad();
        var codes = Get<PromoCodeHost>()!;
        codes.Redeem(promo_code_input.Text, success =>
        {
            if (!this.Exists()) return;
            loader.StopLoad();
            SetBlocking(false);
            promo_code_input.Text = "";
            VostleUtil.GetDialogue()?.MaybeSay(success ? "Code redeemed!" : codes.refusal, 5, true);
        });
    }

    private void SetBlocking(bool is_blocking)
    {
        if (is_blocking) blocker = Objects.Find<BottomBlocker>();
        blocker.OrNone()?.SetBlocking(is_blocking);
        if (!is_blocking) blocker = null;
    }

    /// <summary>No answer reaches a screen that has gone, so it frees the interface itself.</summary>
    protected override void Destroyed() => SetBlocking(false);
}

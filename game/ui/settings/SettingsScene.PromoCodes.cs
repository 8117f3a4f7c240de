using Engine;

namespace Vostle;

public sealed partial class SettingsScene
{
    /// <summary>Codes are for players with more monsters than this.</summary>
    private const int monsters_before_codes = 5;

    private bool is_blocking;

    public BottomBlocker bottom_blocker;
    public TextField promo_code_input;
    public QVButton redeem_button;

    /// <summary>Hides the field for codes from players who have only just begun.</summary>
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
            dialogue.MaybeSay(success ? "Code redeemed!" : codes.refusal, 5, true);
        });
    }

    private void SetBlocking(bool is_blocking)
    {
        if (is_blocking == this.is_blocking) return;
        this.is_blocking = is_blocking;
        bottom_blocker.OrNone()?.SetBlocking(is_blocking);
    }

    /// <summary>Frees the interface, since no answer reaches a screen that has gone.</summary>
    protected override void Destroyed() => SetBlocking(false);
}

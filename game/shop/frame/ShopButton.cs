using Engine;

namespace Vostle;

/// <summary>Buys one product. It is off while that is sold out, or while one still has to wait for it.</summary>
public sealed class ShopButton : Component, IFrame
{
    private const float pale = 0.5f, time_to_thank = 1;

    private bool is_explained;
    private ButtonColor? usual_color;
    private double bought_at = double.MinValue;

    /// <summary>In place of the price of what one has already.</summary>
    public Label? owned_text;
    public CurrencyView currency_view;
    public bool unavailable_means_owned;
    /// <summary>What it buys, where that isn't written beside it.</summary>
    public string purpose = "";
    /// <summary>None for what makes itself heard and seen.</summary>
    public AudioClip? buy_clip = AudioClips.Get("collect_clip");
    /// <summary>False: it stays off, whatever it costs.</summary>
    public Func<bool>? is_open;
    public IProduct? product;
    public bool last_synced_availability;
    public bool last_synced_readiness;
    public bool last_synced_clock;

    private bool IsReady => currency_view.IsReady && is_open?.Invoke() != false;

    /// <param name="on_buy">Told whether it went well.</param>
    /// <param name="can_buy">False: a tap does nothing.</param>
    /// <param name="blocker">Of the page, while the purchase runs.</param>
    public void Init(IProduct product, Action<bool>? on_buy, Func<bool>? can_buy, Blocker? blocker)
    {
        this.product = product;
        currency_view.Init(product.Price);
        Get<QVButton>()!.OnClick = () =>
        {
            // Whoever expects a question taps twice, and wants one.
            if (Clock.RealNow - bought_at > time_to_thank && can_buy?.Invoke() != false) Buy(product, on_buy, blocker);
        };
        Sync();
    }

    private void Buy(IProduct product, Action<bool>? on_buy, Blocker? blocker)
    {
        string currency = product.Price.Currency;
        blocker?.SetBlocking(true);
        product.Buy(error =>
        {
            blocker?.SetBlocking(false);
            var shop = Objects.Find<ShopOverlay>();
            if (error == BillerErrorCode.INSUFFICIENT_FUNDS && currency == "gems") shop?.GoToHome(true);
            else if (error == BillerErrorCode.INSUFFICIENT_FUNDS && currency == "tickets") shop?.GoToAether(true);
            else if (error == BillerErrorCode.NONE && this.Exists())
            {
                if (buy_clip != null) Thank();
                shop?.Celebrate(this);
                EngineUtil.GetAudioPlayer()?.Play(buy_clip, ignore_pause: true);
            }
            on_buy.Raise(error == BillerErrorCode.NONE);
        });
    }

    private void Thank()
    {
        bought_at = Clock.RealNow;
        currency_view.Say("Got it!");
        Tweens.Later(time_to_thank, () => currency_view.Init(product!.Price)).Real().Bind(Owner);
    }

    public void Sync()
    {
        if (product == null) return;
        bool is_available = last_synced_availability = product.IsAvailable();
        (last_synced_readiness, last_synced_clock, is_explained) = (IsReady, GiftTime.IsKnown, false);
        Get<QVButton>()!.Interactable = is_available && last_synced_readiness;
        if (!unavailable_means_owned || owned_text == null) return;
        currency_view.Owner.Active = is_available;
        owned_text.Owner.Active = !is_available;
    }

    public void Frame(float dt)
    {
        if (product == null) return;
        if (product.IsAvailable() != last_synced_availability || IsReady != last_synced_readiness || GiftTime.IsKnown != last_synced_clock) Sync();
        if (!is_explained) Explain();
        ShowReach(Get<QVButton>()!.IsInteractable && currency_view.IsOutOfReach);
    }

    /// <summary>What is too dear becomes a door: it leads to where gems and tickets are.</summary>
    private void ShowReach(bool is_too_dear)
    {
        if (is_too_dear == usual_color.HasValue || Get<RaisedFace>() is not { } face) return;
        (usual_color, face.Color) = is_too_dear ? ((ButtonColor?)face.Color, ButtonColor.PLUM) : (null, usual_color!.Value);
        currency_view.Get<Group>()!.Alpha = is_too_dear ? pale : 1;
    }

    /// <summary>Not before the tap is over that may have bought something: nobody wants to hear then what the next one takes.</summary>
    private void Explain()
    {
        is_explained = true;
        string why_not = last_synced_availability ? currency_view.Explain() : "";
        Get<TappedTip>()?.Init(why_not == "" ? purpose : why_not);
    }
}

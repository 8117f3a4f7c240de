using Engine;

namespace Vostle;

/// <summary>Makes the button beside it buy a product. The button is off while that is sold out, or while one still has to wait for it.</summary>
public sealed class ShopButton : Component, IFrame
{
    /// <summary>The opacity of a price that the player can't pay.</summary>
    private const float pale = 0.5f;

    private ButtonColor? usual_color;

    /// <summary>Stands in place of the price once the player has the product.</summary>
    public Label? owned_text;
    public CurrencyView currency_view;
    public bool unavailable_means_owned;
    /// <summary>The tip that says what it buys, where that isn't written beside it.</summary>
    public string purpose = "";
    /// <summary>The sound of a purchase; none for products with a sound of their own.</summary>
    public AudioClip? buy_clip = AudioClips.Get("collect_clip");
    public IProduct? product;
    public bool last_synced_availability;
    public bool last_synced_readiness;

    /// <param name="on_buy">Told whether it went well.</param>
    /// <param name="can_buy">False: a tap does nothing.</param>
    /// <param name="blocker">Of the page, while the purchase runs.</param>
    public void Init(IProduct product, Action<bool>? on_buy, Func<bool>? can_buy, Blocker? blocker)
    {
        this.product = product;
        currency_view.Init(product.Price);
        Get<QVButton>()!.OnClick = () =>
        {
            if (can_buy?.Invoke() != false) Buy(product, on_buy, blocker);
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
                shop?.Celebrate(this);
                EngineUtil.GetAudioPlayer()?.Play(buy_clip, ignore_pause: true);
            }
            on_buy.Raise(error == BillerErrorCode.NONE);
        });
    }

    public void Sync()
    {
        if (product == null) return;
        bool is_available = last_synced_availability = product.IsAvailable(), is_ready = last_synced_readiness = currency_view.IsReady;
        Get<QVButton>()!.Interactable = is_available && is_ready;
        Get<TappedTip>()?.Init(is_available && !is_ready
            ? $"Costs {GiftTime.GetHours(product.Price)} hours of waiting. They add up by themselves."
            : purpose);
        if (!unavailable_means_owned || owned_text == null) return;
        currency_view.Owner.Active = is_available;
        owned_text.Owner.Active = !is_available;
    }

    public void Frame(float dt)
    {
        if (product == null) return;
        if (product.IsAvailable() != last_synced_availability || currency_view.IsReady != last_synced_readiness) Sync();
        ShowReach(Get<QVButton>()!.IsInteractable && currency_view.IsOutOfReach);
    }

    /// <summary>Makes a price that the player can't pay pale, and gives its button the colour of a door: it leads to where gems and tickets are.</summary>
    private void ShowReach(bool is_too_dear)
    {
        if (is_too_dear == usual_color.HasValue || Get<RaisedFace>() is not { } face) return;
        (usual_color, face.Color) = is_too_dear ? ((ButtonColor?)face.Color, ButtonColor.PLUM) : (null, usual_color!.Value);
        currency_view.Get<Group>()!.Alpha = is_too_dear ? pale : 1;
    }
}

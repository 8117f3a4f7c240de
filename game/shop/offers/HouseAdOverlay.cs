/*
 * Ties the dialog of one offer to its definition and its product. HouseAdRunner.Show opens the
 * dialog and then calls Init, which keeps the definition, listens to the button and presents the
 * product, if there is one. From then on Frame keeps the button up to date, and a click runs the
 * offer's own action, buys the product or leads to the shop.
 */
using Engine;

namespace Vostle;

/// <summary>Fills the dialog of an offer with what is offered, and answers its one button.</summary>
public sealed class HouseAdOverlay : Component, IFrame
{
    private HouseAdDef def;
    private IProduct? product;
    private CurrencyView? price;

    public Template? creature_icon_fab;
    /// <summary>The place on which the monsters of a set stand.</summary>
    public SceneObject? shelf;
    public Label content_listing;
    public Label? gems_text;
    public QVButton? buy_button;
    public AudioClip? buy_clip = AudioClips.Get("collect_clip");

    public QVIAPCatalogHost catalog_host;
    public ShopOverlayLauncher shop_overlay_launcher;
    public string? product_id;
    public string? promotion_id;

    private Dialog Dialog => Get<Dialog>()!;

    /// <summary>
    /// Call it once for each dialog: a second call would subscribe Click again, and one press would
    /// act twice.
    /// </summary>
    public void Init(HouseAdDef def)
    {
        this.def = def;
        (product_id, promotion_id) = (def.product_id, def.promotion_id);
        if (buy_button != null) buy_button.OnClick += Click;
        // The catalogue must know the id, as Present reads the product at once. IsEligible has
        // checked that for the offers that Watch chooses.
        if (product_id != null) Present(product = catalog_host.GetProductByID(product_id)!);
        VostleAnalytics.HouseAdView(def.ad_id);
    }

    private void Present(IProduct product)
    {
        if (product.GetMetadata("description") is { Length: > 0 } description) content_listing.Text = description;
        if (product is CreatureSetProduct set)
        {
            if (gems_text != null) gems_text.Text = $"+{set.GetBonusGems()}";
            foreach (var kind in set.GetCharacters()) ShopKit.AddPortrait(creature_icon_fab!, shelf!, kind, show_trait: true);
        }
        price = buy_button?.Owner.GetInAll<CurrencyView>();
        price?.Init(product.Price);
    }

    /// <summary>Switches the button off while the product is sold out or expired, or costs more hours than were waited.</summary>
    public void Frame(float dt)
    {
        // Without a price view, price is null, and null != false is true, so availability alone
        // decides.
        if (product != null && buy_button != null) buy_button.Interactable = product.IsAvailable() && price?.IsReady != false;
    }

    private void Click()
    {
        VostleAnalytics.HouseAdClick(def.ad_id);
        // An action of the offer's own comes before the product, even if both are set.
        if (def.on_click != null) def.on_click(Dialog);
        else if (product != null) Buy(product);
        else
        {
            string page = promotion_id != null && catalog_host.GetPromotion(promotion_id) is { } promotion ? promotion.category : "";
            shop_overlay_launcher.Launch(page, "");
            Dialog.Close();
        }
    }

    private void Buy(IProduct product)
    {
        Dialog.SetBlocking(true);
        product.Buy(error =>
        {
            // The answer may come after the dialog is gone. Otherwise the block is lifted before
            // the error is looked at, so that a failed purchase leaves the dialog open and usable.
            if (!this.Exists()) return;
            Dialog.SetBlocking(false);
            if (error != BillerErrorCode.NONE) return;
            EngineUtil.GetAudioPlayer()?.Play(buy_clip);
            Dialog.Close();
        });
    }
}

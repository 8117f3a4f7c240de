using Engine;

namespace Vostle;

/// <summary>Gems to buy, or a way to get some for nothing.</summary>
public sealed class GemProductListItem : Component, IFrame
{
    public Label title;
    public CurrencyView price;
    public Label special_note;
    public Label bonus_note;
    public QVButton buy_button;
    public Image icon;
    public AudioClip? buy_clip = AudioClips.Get("collect_clip");
    public GemProduct? product;
    public Blocker? blocker;
    public Action? on_click;

    protected override void Created() => buy_button.OnClick += () =>
    {
        if (on_click != null) on_click();
        else Buy();
    };

    public void Init(GemProduct product, Blocker? blocker)
    {
        (this.product, this.blocker) = (product, blocker);
        price.Init(product.Price);
        // What a sale adds is good news.
        Show(product.GetTitle().Replace("<size=8>", "<color=#7cc950>").Replace("</size>", "</color>"), product.HasBonus() ? product.GetMetadata("bonus_note") : "", product.GetMetadata("special_note"), product.GetMetadataSprite("icon"));
    }

    public void Frame(float dt)
    {
        if (product != null) buy_button.Interactable = price.IsReady;
    }

    /// <summary>Leads somewhere else instead of selling something.</summary>
    public void Init(string title_str, string bonus_str, string price_str, Sprite icon_spr, Action on_click)
    {
        this.on_click = on_click;
        price.text.Text = price_str;
        price.icon.Owner.Active = false;
        Show(title_str, bonus_str, "", icon_spr);
    }

    private void Show(string title_str, string bonus_str, string special_str, Sprite? icon_spr)
    {
        (title.Text, bonus_note.Text, special_note.Text) = (title_str, bonus_str, special_str);
        bonus_note.Owner.Active = bonus_str != "";
        special_note.Owner.Parent!.Active = special_str != "";
        icon.Sprite = icon_spr;
        icon.SetNativeSize();
    }

    private void Buy()
    {
        blocker?.SetBlocking(true);
        product!.Buy(error =>
        {
            blocker?.SetBlocking(false);
            if (error == BillerErrorCode.NONE) Arrivals.Present(product);
            if (!this.Exists()) return;
            if (error == BillerErrorCode.NONE)
            {
                Objects.Find<ShopOverlay>()?.Celebrate(buy_button);
                EngineUtil.GetAudioPlayer()?.Play(buy_clip, ignore_pause: true);
            }
            Init(product, blocker);
        });
    }
}

using Engine;

namespace Vostle;

/// <summary>Gems to buy, or a way to get some for nothing.</summary>
public sealed class GemProductListItem : Component
{
    public Label title;
    public Label special_note;
    public Label bonus_note;
    public QVButton buy_button;
    public Image icon;
    public GemProduct? product;

    private ShopButton Shop => buy_button.Get<ShopButton>()!;

    public void Init(GemProduct product, Blocker? blocker)
    {
        this.product = product;
        // The row is filled anew, since only the first purchase brings a monster.
        Shop.Init(product, _ => { if (this.Exists()) Show(product); }, null, blocker);
        Show(product);
    }

    /// <summary>Fills the row. The gems that a sale adds are green.</summary>
    private void Show(GemProduct product) =>
        Show(product.GetTitle().Replace("<size=8>", "<color=#7cc950>").Replace("</size>", "</color>"),
            product.HasBonus() ? product.GetMetadata("bonus_note") : "", product.GetMetadata("special_note"), product.GetMetadataSprite("icon"));

    /// <summary>Makes a row that leads somewhere else instead of selling something.</summary>
    public void Init(string title_str, string bonus_str, string price_str, Sprite icon_spr, Action on_click)
    {
        buy_button.OnClick = on_click;
        var price = Shop.currency_view;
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
}

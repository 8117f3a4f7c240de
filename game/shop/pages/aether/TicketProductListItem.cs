using Engine;

namespace Vostle;

public sealed class TicketProductListItem : Component
{
    /// <summary>In layout units: the usual height of a picture, and by how much a higher one stands lower.</summary>
    private const int usual_height = 35, lower = 4;

    public ShopButton buy_button;
    public Image icon;
    public Label title;
    public Label special_note;
    public TicketProduct? product;

    public void Init(TicketProduct product, Blocker? blocker)
    {
        this.product = product;
        (title.Text, special_note.Text) = (product.GetTitle(), product.GetMetadata("special_note"));
        special_note.Owner.Parent!.Active = special_note.Text != "";
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        // A high picture may lose its foot, but not its top.
        if (icon.PreferredSize.Y > usual_height) icon.Get<Rectangle>()!.Y -= lower;
        buy_button.Init(product, null, null, blocker);
    }
}

using Engine;

namespace Vostle;

/// <summary>Sells room for a third team, and shows who would be in it.</summary>
public sealed class ThirdTeamDialog : Component
{
    public QVIAPCatalogHost catalog_host;
    public ShopButton buy_button;
    public Blocker blocker;
    public SceneObject shelf;
    public Label description;

    protected override void Started()
    {
        var product = (PartyUnlockProduct)catalog_host.GetProductByID(VostleProductID.third_team)!;
        description.Text = product.GetMetadata("description");
        foreach (var member in PartyUnlockProduct.FindMembers())
            Templates.Place(Boards.Standing(new() { Sprite = CharacterDataHelpers.GetSprite(member.def.personality, member.fusion_level) }), shelf);
        buy_button.Init(product, _ => Get<Dialog>()!.Close(), null, blocker);
    }
}

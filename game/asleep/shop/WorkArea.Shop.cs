/*
 * Opens the small shop and starts it on tab 0.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToShopScene() => Go<ShopScene>("shop", screen => screen.Init());
}

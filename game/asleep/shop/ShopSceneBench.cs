/*
 * Walks through the small shop in a running game: gems first, then a purchase, then the time
 * warps, with pixels and texts checked on both tabs.
 */
using Engine;

namespace Vostle;

public sealed class ShopSceneBench : ScreenBench
{
    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    private static TabbedInterface Tabs => Objects.Find<ShopScene>()!.tabs;

    public override void Open()
    {
        BenchMonsters.OpenGame(static () => Objects.Find<WorkArea>()!.GoToShopScene());
        Until("gems are for sale", static () => Objects.FindAll<GemProductListItem>().Count == 5);
        CheckPixels();
        CheckTexts();
        Step("take some", static () =>
        {
            // Emptied first, so that the 100 expected afterwards can only come from these two
            // presses.
            Data.gems = 0;
            for (int i = 0; i < 2; i++) Objects.Find<GemProductListItem>()!.buy_button.Press();
        });
        Check("they are there", static () => Data.gems == 100);
        Step("look at the time warps", static () => Tabs.tabs[1].Press());
        // Also waits for the gem items to go, since ShowView clears the container when the tab
        // changes.
        Until("they have taken the place of the gems", static () =>
            Objects.FindAll<WarpProductListItem>().Count == 3 && Objects.Find<GemProductListItem>() == null);
        CheckPixels();
        CheckTexts();
    }
}

using Engine;
using Vostle;

namespace Tests;

public sealed class WarpTutorialTests : GameFixture
{
    private static IProductPrice Price => VostleUtil.GetCatalogHost()!.GetProductByID("warp_medium")!.Price;

    private void OpenShop()
    {
        Objects.Find<ShopOverlayLauncher>()!.Launch("magic", "");
        host.Run(3);
    }

    private void Begin()
    {
        PlayAtHome();
        Uncover();
        while (Profile.data.character_inventory.Count < 5) Catch();
        OpenShop();
        // Nobody has asked for it yet.
        Assert.Equal(-1, Profile.GetTutorialProgress("warps"));
        Profile.data.has_tapped_warp_ad = true;
        host.Run(1);
        Assert.Equal("0", Price.ToString());
        Assert.Equal(8, Scene.dialogue.active_messages.Single().text.Size);
    }

    /// <summary>After the words, what the hand points at.</summary>
    private void Take()
    {
        for (int i = 0; i < 2; i++)
        {
            new Newcomer(host).Act();
            host.Run(i * 2 + 1);
        }
    }

    [Fact]
    public void The_first_time_warp_is_a_present_and_the_next_one_is_not()
    {
        Begin();
        long gold = Profile.data.gold;
        Take();
        Assert.Null(Objects.Find<ShopCanvas>());
        Assert.True(Profile.data.gold > gold);
        Assert.StartsWith("Remember that ad boosts", Newcomer.Asked);
        Assert.Equal(10, Scene.dialogue.active_messages.Single().text.Size);
        new Newcomer(host).Act();
        host.Run(1);
        OpenShop();
        Assert.Equal("50", Price.ToString());
        host.Key(Key.Escape);
        host.Run(3);
        Assert.Null(Objects.Find<ShopCanvas>());
    }

    [Fact]
    public void Who_leaves_without_the_present_finds_it_there_the_next_time()
    {
        Begin();
        // One may look around, too.
        new Newcomer(host).Act();
        host.Run(1);
        host.Tap(Objects.Find<ShopOverlay>()!.tabs.tabs[0].Owner);
        host.Run(1);
        Assert.Null(Objects.Find<PotionsPage>());
        host.Tap(Objects.Find<ShopOverlay>()!.close_button.Owner);
        host.Run(3);
        Assert.Null(Objects.Find<ShopCanvas>());
        Assert.Equal(-1, Profile.GetTutorialProgress("warps"));
        Assert.StartsWith("Remember that ad boosts", Newcomer.Asked);
        new Newcomer(host).Act();
        host.Run(1);
        OpenShop();
        Assert.Equal(("0", ""), (Price.ToString(), Newcomer.Asked));
        new Newcomer(host).Act();
        host.Run(3);
        Assert.Equal((1, ""), (Profile.GetTutorialProgress("warps"), Newcomer.Asked));
    }

    [Fact]
    public void Who_is_just_leaving_when_it_is_offered_loses_nothing()
    {
        PlayAtHome();
        Uncover();
        while (Profile.data.character_inventory.Count < 5) Catch();
        OpenShop();
        Profile.data.has_tapped_warp_ad = true;
        Assert.True(host.RunUntil(static () => Objects.Find<TutorialRunner>()!.IsAnyActive(), 1));
        Objects.Find<ShopCanvas>()!.Leave();
        host.Run(1);
        Assert.Equal("", Newcomer.Asked);
        OpenShop();
        Assert.Equal("0", Price.ToString());
    }

    [Fact]
    public void Without_the_present_nobody_is_kept_in_the_shop()
    {
        Begin();
        VostleUtil.GetCatalogHost()!.promotion_runner.RemovePromotion("free_warp_tutorial");
        host.Run(1);
        Assert.Equal("", Newcomer.Asked);
        host.Key(Key.Escape);
        host.Run(3);
        Assert.Null(Objects.Find<ShopCanvas>());
    }
}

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
        host.Key(Key.Escape);
        host.Tap(Objects.Find<ShopOverlay>()!.tabs.tabs[0].Owner);
        host.Run(3);
        Assert.NotNull(Objects.Find<PotionsPage>());
        Assert.Equal("warp_medium", Assert.Single(Objects.FindAll<ShopButton>(), static button => button.Get<QVButton>()!.IsInteractable).product!.Id);
    }

    [Fact]
    public void The_first_time_warp_is_a_present_and_the_next_one_is_not()
    {
        Begin();
        // As when another offer begins or ends meanwhile.
        var page = Objects.Find<PotionsPage>()!;
        page.Init(page.blocker!);
        host.Run(0.1f);
        long gold = Profile.data.gold;
        new Newcomer(host).Act();
        host.Run(3);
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
    public void Without_the_present_nobody_is_kept_in_the_shop()
    {
        Begin();
        VostleUtil.GetCatalogHost()!.promotion_runner.RemovePromotion("free_warp_tutorial");
        host.Run(1);
        Assert.Equal(("", -1), (Newcomer.Asked, Profile.GetTutorialProgress("warps")));
        host.Key(Key.Escape);
        host.Run(3);
        Assert.Null(Objects.Find<ShopCanvas>());
    }

    [Fact]
    public void After_a_lesson_that_could_not_go_on_the_present_is_still_one()
    {
        Begin();
        Scene.tutorial_runner.GetActiveTutorial()!.Abort();
        host.Run(0.1f);
        Assert.Equal("50", Price.ToString());
        Assert.True(host.RunUntil(static () => Scene.tutorial_runner.IsAnyActive(), 90));
        host.Run(0.1f);
        Assert.Equal("0", Price.ToString());
    }
}

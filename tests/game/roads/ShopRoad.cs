/*
 * Buys something on each of three shop pages, restarts ten hours later and checks that the
 * purchases were kept. Enter opens the shop and waits for the wipe, Turn chooses a page, and
 * ButtonOf finds a product on it, so they are used in that order. The personality of the pulled
 * monster is noted before the restart, to be looked for after it.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The first visit to the shop, and what is left of it the next morning.</summary>
public sealed class ShopRoad : Road
{
    private static QVButton Door => Objects.Find<MainNav>()!.shop_button;

    private static ShopOverlay Shop => Objects.Find<ShopOverlay>()!;

    /// <summary>
    /// Single throws when the id is missing or shown twice, so a wrong page fails here and not at a
    /// later press.
    /// </summary>
    private static QVButton ButtonOf(string id) => Objects.FindAll<ShopButton>().Single(button => button.product!.Id == id).Get<QVButton>()!;

    private void Enter()
    {
        Press(Door);
        Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));
    }

    /// <summary>
    /// A page and its tab share an index; an unknown page name gives -1, and the lookup throws.
    /// </summary>
    private void Turn(string page) => Press(Shop.tabs.tabs[Shop.tabs.pages.FindIndex(one => one.Name == page)], 1);

    [Fact]
    public void What_was_bought_is_there_the_next_morning()
    {
        Play();
        Uncover();
        while (Profile.data.character_inventory.Count < VostleProfileModel.monsters_for_shop - 1) Catch();
        host.Run(0.5f);
        Assert.False(Door.Interactable);
        Station("one monster is missing");
        Catch();
        host.Run(0.5f);
        Profile.data.gems = 0;

        Enter();
        Station("the shop");
        Assert.Equal([true, true, true, false, false], Objects.FindAll<GemProductListItem>().Select(static row => row.buy_button.Interactable));
        WaitForGift();
        host.Frame();
        Press(Objects.FindAll<GemProductListItem>()[2].buy_button);
        Station("so many hours?");
        // The first press on this row brings up a question, and the second one buys.
        Press(Objects.FindAll<GemProductListItem>()[2].buy_button);
        // The team was one below the limit, one was caught before entering and one more came in
        // the shop: -1 + 1 + 1 makes monsters_for_shop + 1.
        Assert.Equal((500, VostleProfileModel.monsters_for_shop + 1), (Profile.data.gems, Profile.data.character_inventory.Count));
        Turn("gacha_page");
        Press(ButtonOf("creature_box_high"));
        Station("the knob turns");
        Reach("a capsule", static () => Objects.FindAll<BoxListItem>()[2].slot.Children.Count > 0, 2);
        // The card must also stand still, since a tap on a moving button could miss it.
        Reach("somebody new", static () => Objects.Find<RerollableDropItem>() is { keep_button.IsInteractable: true } card && !Tweens.IsAnimating(card.panel.Owner), 3);
        var pulled = Profile.data.reroll_inventory[^1].def.personality;
        Press(Objects.Find<RerollableDropItem>()!.keep_button);
        Turn("boosts_page");
        WaitForGift();
        host.Frame();
        Press(ButtonOf("drop_booster"));
        Press(ButtonOf("drop_booster"));
        Station("a booster");
        Press(Shop.close_button);
        Reach("back in the game", static () => !Wipe.IsAny && Objects.Find<ShopCanvas>() == null, 3);

        // The booster is written a little later.
        host.Run(2);
        StartAgain(hours: 10);
        Play();
        Uncover();
        Assert.Contains(Profile.data.character_inventory, monster => monster.def.personality == pulled);
        Assert.Equal((500 - 150 + 150, 1), (Profile.data.gems, Profile.data.drop_booster_level));
        foreach (var dialog in Objects.FindAll<OfflineProgressDialog>()) Press(dialog.close_button, 1);
        Enter();
        Turn("gacha_page");
        Station("nineteen are left");
        // One capsule was pulled before the restart, so 19 shows that the box was not filled up
        // again overnight.
        Assert.Equal(19, Objects.FindAll<BoxListItem>()[2].capsule_container.Children.Count);
        Turn("boosts_page");
        Assert.Equal("Drop Booster 2", Shop.boosts_page.drop_item_go!.Get<BoostProductListItem>()!.title.Text);
    }
}

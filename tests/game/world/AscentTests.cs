using Engine;
using Vostle;

namespace Tests;

/// <summary>Nobody comes back before the player has answered, so nothing may take the question away.</summary>
public sealed class AscentTests : JourneyStage
{
    private static int Last => Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetWorldLength(0) - 1;

    private void Come(string what)
    {
        switch (what)
        {
            case "a card":
                Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null), CharacterSourcesAndSinks.DROP, true);
                break;
            case "the shop":
                Objects.Find<ShopOverlayLauncher>()!.Launch("magic", "");
                break;
            case "the page of a potion":
                Scene.player_party!.GetViewMembers()[^1].PrettyDie(null);
                Profile.AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.DROP);
                Objects.Find<QuickSlots>()!.item_list.container.Children[^1].Get<QVButton>()!.Press();
                break;
            case "the end of a lesson":
                VostleUtil.GetTopBlocker()!.SetBlocking(false);
                VostleUtil.GetBottomBlocker()!.SetBlocking(false);
                host.Tap(Objects.Find<MainNav>()!.inventory_button.Owner);
                break;
        }
    }

    private void Answer(string what)
    {
        if (what == "a card") Objects.Find<DropMessages>()!.active_items!.keep_button.Press();
        if (what == "the shop") host.Key(Key.Escape);
    }

    [Theory]
    [InlineData("a card")]
    [InlineData("the shop")]
    [InlineData("the page of a potion")]
    [InlineData("the end of a lesson")]
    public void Whatever_comes_between_the_player_is_asked_about_the_ascent(string what)
    {
        Travel(At(Last));
        PassTheEnd();
        host.Run(0.1f);
        Come(what);
        host.Run(2);
        Answer(what);
        host.Run(2);
        host.Tap(Objects.Find<AscentConsentScene>()!.yes_button.Owner);
        host.Run(0.1f);
        Settle();
        Assert.Equal(At(0, depth: 1), Map.idx);
        host.Run(1);
        Assert.Equal((false, null), (Generator.awaiting_ascension, Objects.Find<AscentConsentScene>()));
    }

    [Fact]
    public void The_question_waits_and_after_a_new_start_the_last_map_is_beaten_again()
    {
        Travel(At(Last));
        PassTheEnd();
        host.Run(2000, 1 / 20f);
        Assert.NotNull(Objects.Find<AscentConsentScene>());
        host.Resize(720, 1280);
        host.Run(10);
        Settle();
        Assert.Equal((At(0), false, null), (Map.idx, Generator.awaiting_ascension, Objects.Find<AscentConsentScene>()));

        Travel(At(Last));
        PassTheEnd();
        host.Run(3);
        host.Tap(Objects.Find<AscentConsentScene>()!.yes_button.Owner);
        host.Run(0.1f);
        Settle();
        Assert.Equal(At(0, depth: 1), Map.idx);
    }
}

using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class PointerTests : GameFixture
{
    private static PointerMaster Pointers => VostleUtil.GetPointerMaster()!;

    private static List<PartyMembersListItem> Columns => Objects.FindAll<PartyMembersListItem>();

    private static PartyMembersList Page => Objects.Find<PartyMembersList>()!;

    private static Vector2 PlaceOf(Component x) => Ui.ViewOf(x.Owner)!.ToScreen(x.Owner.WorldPosition);

    [Fact]
    public void The_tip_follows_its_target()
    {
        PlayAtHome();
        var target = Scene.fast_travel_ui.first_map_button;
        var pointer = Pointers.TapAt(target, 3, -4);
        var middle = target.Get<Rectangle>()!.Size * new Vector2(1, -1);
        host.Frame();
        Assert.InRange(Vector2.Distance(PlaceOf(target) + middle + new Vector2(6, -8), PlaceOf(pointer)), 0, 0.1f);
        target.Get<Rectangle>()!.X -= 50;
        host.Frame();
        Assert.InRange(Vector2.Distance(PlaceOf(target) + middle + new Vector2(6, -8), PlaceOf(pointer)), 0, 0.1f);
        target.Owner.Active = false;
        host.Frame();
        Assert.False(pointer.arrow_trans.Active);

        Pointers.SetCanvas(EngineUtil.GetRootCanvas()!);
        Assert.Equal("root_canvas", Pointers.PointAt(Vector2.Zero, Direction.UP).Owner.Parent!.Name);
        Pointers.StopPointing();
        Pointers.StopPointing();
        Pointers.StopPointing(null);
        host.Frame();
        Assert.Empty(Objects.FindAll<TutorialPointer>());
    }

    [Fact]
    public void A_hand_stands_still_also_when_the_columns_are_rebuilt()
    {
        PlayAtHome(captures_join: true);
        Uncover();
        var helper = Objects.Find<OnboardingHelper>()!;
        foreach (var monster in Profile.data.character_inventory)
        {
            helper.SpawnLevelReminder(Page.GetColumn(monster)!.level_up_button);
            var hand = Objects.Find<TutorialPointer>()!;
            var place = PlaceOf(hand);
            Page.SyncPartyList();
            host.Frame();
            Assert.Equal(place, PlaceOf(hand));
            helper.DespawnLevelReminder();
            host.Frame();
        }

        // Its place lies halfway between two units.
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Run(1);
        Pointers.SetCanvas(EngineUtil.GetRootCanvas()!);
        var at_keep = Pointers.TapAt(Objects.Find<RerollableDropItem>()!.keep_button, 60, -2);
        var places = new HashSet<Vector2>();
        for (int i = 0; i < 10; i++)
        {
            host.Frame();
            places.Add(PlaceOf(at_keep));
        }
        Assert.Single(places);
    }

    /// <summary>The hand stays there for minutes.</summary>
    [Fact]
    public void A_hand_at_a_level_button_hides_neither_price_nor_hint()
    {
        PlayAtHome(captures_join: true);
        Uncover();
        for (int i = 0; i < 2; i++) Catch(CharacterPersonality.WARRIOR, 7);
        host.Run(1);
        foreach (var button in Objects.FindAll<CharacterLevelButton>())
        {
            Label[] words = [Page.drag_hint, button.price_view.gold_text];
            var before = words.Select(Draw).ToArray();
            Objects.Find<OnboardingHelper>()!.SpawnLevelReminder(button);
            for (int i = 0; i < 12; i++)
            {
                host.Run(0.05f);
                Assert.Equal(before, words.Select(Draw));
            }
            Objects.Find<OnboardingHelper>()!.DespawnLevelReminder();
            host.Frame();
        }
    }

    private uint[] Draw(Label words)
    {
        var size = words.PreferredSize * 2;
        var middle = Ui.ViewOf(words.Owner)!.ToScreen(EngineUtil.GetWorldCenter(words.Get<Rectangle>()!)) - size / 2;
        return host.Shot().Cut((int)middle.X, (int)(Screen.Height - middle.Y - size.Y), (int)size.X, (int)size.Y).Pixels;
    }

    [Fact]
    public void Columns_stay_restricted_when_they_are_rebuilt_until_that_is_lifted()
    {
        PlayAtHome();
        var columns = new PartyMembersListTutorialHelpers();
        columns.Init(Page);
        columns.KeepPartyColumnsUnusable();
        Page.SyncPartyList();
        AssertAll(can_drag: false, can_open_info: false, can_fill: false);
        columns.ReallowUsability();
        columns.KeepPartyColumnsUndraggable();
        Page.SyncPartyList();
        AssertAll(can_drag: false, can_open_info: true, can_fill: false);
        columns.ReallowDraggability();
        AssertAll(can_drag: true, can_open_info: true, can_fill: true);
        Page.SyncPartyList();
        AssertAll(can_drag: true, can_open_info: true, can_fill: true);
    }

    private static void AssertAll(bool can_drag, bool can_open_info, bool can_fill)
    {
        Assert.Equal(3, Columns.Count);
        Assert.All(Columns, column => Assert.Equal((can_drag, can_open_info), (column.can_drag, column.can_open_info)));
        Assert.All(Objects.FindAll<FillablePartyMembersListItem>(), column => Assert.Equal(can_fill, column.button.Interactable));
    }
}

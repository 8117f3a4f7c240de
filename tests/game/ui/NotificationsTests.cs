using Engine;
using Vostle;

namespace Tests;

public sealed class NotificationsTests : GameFixture
{
    private static string Shown => string.Join(", ", Objects.FindAll<Notification>().Select(static banner => banner.description.Text));

    private static string Rewards => string.Join(' ', Objects.Find<Notification>()!.reward_row.GetAllInChildren<Label>().Select(static label => label.Text));

    [Fact]
    public void Banners_follow_each_other_also_while_the_game_is_paused()
    {
        Play();
        Clock.Scale = 0;
        Scene.notifications.Queue(new("A", "first", icon: null, gold: 5, gems: -1));
        Scene.notifications.Queue(new("B", "second", icon: null));
        host.Frame();
        Assert.Equal("first", Shown);
        Assert.Equal("5", Rewards);
        host.Run(2.9f);
        Assert.Equal("first", Shown);
        host.Run(0.5f);
        Assert.Equal(0, Objects.FindAll<Notification>()[0].Get<Group>()!.Alpha);
        Clock.Scale = 1;
        host.Run(0.5f);
        Assert.Equal("second", Shown);
        host.Run(4);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void What_happens_is_told()
    {
        Play();
        var fused = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null);
        var lab = new SecretLabImpl();
        Scene.building_host.building_impls[BuildingID.SECRET_LAB] = lab;
        Scene.building_host.on_unlock_building.Raise(BuildingID.SECRET_LAB);

        Profile.AddItemToInventory(new() { item_type = ItemType.REVIVE }, ItemSourcesAndSinks.DROP);
        Scene.world_generator.on_payout_tower_level.Raise(new(0, 3, WorldID.TOWER), 10, []);
        Scene.world_generator.on_payout_tower_level.Raise(new(0, 3, WorldID.TOWER), 10, [fused]);
        lab.on_complete_fusion.Raise(fused, new CharacterInstance(fused));
        var told = new List<string>();
        for (int i = 0; i < 3; i++)
        {
            host.Run(0.1f);
            told.Add($"{Objects.FindAll<Notification>()[^1].heading.Text}: {Objects.FindAll<Notification>()[^1].description.Text}");
            host.Run(3);
        }
        Assert.Equal(["ITEM GET: Revive", "TOWER BEAT: Map 4/20", "FUSION COMPLETE: FUS 1,2"], told);
        Assert.Equal(0, fused.fusion_level);
    }
}

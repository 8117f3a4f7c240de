using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever the player does is on the disk some seconds later, also when nothing else happens by then.</summary>
public sealed class SavedDeedsTests : GameFixture
{
    private static CharacterInstance Monster => Profile.data.character_inventory[^1];

    private static AlchemistImpl Alchemist => VostleUtil.GetBuildingHost()!.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST)!;

    private static SellingAssistant Scrapper => Objects.Find<SellingAssistant>()!;

    private static readonly (string Name, Action Do)[] deeds =
    [
        ("into the vault", static () => VostleUtil.GetVault().Deposit(Monster.id)),
        ("out of the vault", static () => VostleUtil.GetVault().Withdraw(Profile.data.character_vault[0].id)),
        ("another order of the bag", static () => Profile.SetPreferredInventorySort("default", InventorySort.FUS)),
        ("hold", static () => Scene.travel_modifier_controls.travel_mode_toggle.OnClick.Raise()),
        ("what the auto-scrapper spares", static () => Scrapper.rarity_toggle.OnClick.Raise()),
        ("the auto-scrapper", static () => Scrapper.enable_button.OnClick.Raise()),
        ("a transformation", static () => Alchemist.transformer.Transform(Profile.data.item_inventory[0])),
        ("a mixture", static () => Alchemist.condenser.Condense(Profile.data.item_inventory[0], Profile.data.item_inventory[1])),
        ("a level", static () => Profile.LevelUpCharacter(Monster.id, null)),
        ("a sale", static () => Profile.SellCharacter(Monster)),
        ("a building", static () => Profile.LevelBuilding(BuildingID.BARRACKS)),
    ];

    [Fact]
    public void A_deed_is_saved_by_itself()
    {
        foreach (var building in BuildingHelpers.building_ids) Build(building, 5);
        PlayAtHome();
        Uncover();
        (Profile.data.gold, Profile.data.gems) = (10_000_000, 1000);
        for (int i = 0; i < 5; i++) Catch();
        foreach (var item in (ItemType[])[ItemType.LARGE_HP_POTION, ItemType.LARGE_DEF_POTION, ItemType.LARGE_ATK_SPEED_POTION]) Profile.AddItemToInventory(new(item), ItemSourcesAndSinks.DROP);
        Scene.work_area.GoToBuildingsScene();
        var lost = new List<string>();
        foreach (var (name, act) in deeds)
        {
            host.Run(5);
            var before = Read(Profile.data);
            act();
            var after = Read(Profile.data);
            host.Run(5);
            var saved = new VostleProfileModel();
            saved.Init();
            var changed = after.Where(field => !JsonNode.DeepEquals(field.Value, before[field.Key])).ToList();
            Assert.True(changed.Count > 0, $"{name} changes nothing");
            lost.AddRange(changed.Where(field => !JsonNode.DeepEquals(field.Value, Read(saved.data)[field.Key])).Select(field => $"{name}: {field.Key}"));
        }
        Assert.True(lost.Count == 0, string.Join('\n', lost));
    }

    private static JsonObject Read(VostleProfileData data) => JsonNode.Parse(ProfileJson.Write(data))!.AsObject();
}

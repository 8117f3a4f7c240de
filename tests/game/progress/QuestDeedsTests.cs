/*
 * Plays real deeds on a JourneyStage and checks that quest counters follow them. The constructor
 * collects the epic quests and one daily per registered key; the main test notes their metrics,
 * runs the steps from Travel to Collect, and names the quests whose metric has not risen. The
 * steps share one profile and scene and build on each other: Fight needs the boss map that Travel
 * enters, and Hurry needs the altar that Trade has levelled.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever a quest asks for is counted when a player really does it.</summary>
public sealed class QuestDeedsTests : JourneyStage
{
    /// <summary>
    /// The lowest of the first hundred maps whose biome is a boss; First throws if there is none.
    /// </summary>
    private static readonly int boss_map = Enumerable.Range(0, 100).First(static map => BiomeIDHelpers.IsBoss(WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetSegmentDefForIdx(At(map))!.biome));

    private readonly List<Achievement> quests;

    public QuestDeedsTests()
    {
        Profile.data.daily_achievement_defs = [];
        var factory = new AchievementImplFactory();
        DailyAchievements.Register(factory);
        // A key yields an instance that serves only to generate a definition; the quest in the
        // list is then made from that definition.
        quests = [.. EpicAchievements.Create(Profile), .. factory.GetKeys().Select(key => factory.Create(factory.Create(key)!.Generate(Profile))!)];
    }

    [Fact]
    public void Every_quest_can_be_done()
    {
        var before = quests.ConvertAll(static quest => quest.GetMetric());
        Profile.AddGold(1_000_000_000, SourcesAndSinks.LOOT);
        Travel();
        Fight();
        Grow();
        Capture();
        Trade();
        Hurry();
        Collect();
        // Metrics are compared by position, so the list must keep its order between the two
        // readings. A metric that stood still or fell puts its id into the failure message.
        Assert.Equal("", string.Join(' ', quests.Where((quest, i) => quest.GetMetric() <= before[i]).Select(static quest => quest.id)));
    }

    /// <summary>The profile goes on, and so would the old scene's quests.</summary>
    [Fact]
    public void After_the_window_has_changed_a_sale_counts_once()
    {
        Profile.data.daily_achievement_defs = [new() { name = "daily_leveled_sales", param_1 = 2 }];
        foreach (int width in (int[])[720, 540])
        {
            host.Resize(width, width * 16 / 9);
            host.Run(1);
            Play(1);
        }
        // One sale at level 30 has to leave param_0 at 1. Listeners left over from the scenes
        // before the two resizes would add to it and give 2 or 3.
        Profile.SellCharacter(Catch(level: 30));
        Assert.Equal(1, Profile.data.daily_achievement_defs[0].param_0);
    }

    private void Travel()
    {
        // The party starts one map early and walks over the border, so the boss map is entered by
        // play. The next depth is merely noted in the profile.
        Travel(At(boss_map - 1));
        PassTheEnd();
        host.Run(0.1f);
        Settle();
        Profile.NoteMapReached(At(0, depth: 1));
    }

    /// <summary>
    /// Works as a proof only while the profile starts without a killed boss; otherwise the wait
    /// would end at once.
    /// </summary>
    private void Fight() => Assert.True(host.RunUntil(static () => Profile.data.num_bosses_killed > 0, 120));

    private static void Grow()
    {
        // One character of each rarity is levelled, and kinds with a negative rarity are left out.
        // The warrior below starts at 59, so that its level-up brings it to 60.
        foreach (var kind in CharacterDefStore.GetAll().Values.Where(static kind => kind.rarity >= 0).DistinctBy(static kind => kind.rarity)) Profile.LevelUpCharacter(Catch(kind.personality).id, null);
        Profile.LevelUpCharacter(Catch(CharacterPersonality.WARRIOR, 59).id, [Catch(CharacterPersonality.CENTAUR), Catch(CharacterPersonality.CENTAUR), Catch(CharacterPersonality.CENTAUR)]);
        var pupil = Catch(CharacterPersonality.OCTOPUS, 1, TraitID.SNEAKY);
        Profile.AugmentTrait(pupil.id, pupil.traits[0], [Catch()]);
    }

    private void Capture()
    {
        int captured = Profile.data.num_characters_captured;
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        // The card's button is not ready at once, so the press waits until it can be used.
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable == true, 5));
        Objects.Find<RerollableDropItem>()!.keep_button.Press();
        host.Run(2);
        Assert.Equal(captured + 1, Profile.data.num_characters_captured);
    }

    private void Trade()
    {
        foreach (var building in (BuildingID[])[BuildingID.MERCHANT, BuildingID.ALTAR]) Profile.LevelBuilding(building);
        var altar = VostleUtil.GetBuildingHost()!.GetImpl<AltarImpl>(BuildingID.ALTAR)!;
        altar.BeginTribute([.. altar.GetCurrentTribute().characters.Select(static member => Catch(member.personality))]);
        // Ten days are skipped to make the tribute ready; claiming has to wait until the altar
        // says so.
        Profile.WarpTime(86400 * 10);
        Assert.True(host.RunUntil(altar.IsTributeReady, 5));
        altar.ClaimTribute();
        Profile.SellCharacter(Catch(level: 30));
        // Puts something into the quick slots, whose first child is tapped at the end of this
        // method.
        Profile.AddItemToInventory(new(ItemType.MEDIUM_ATK_POTION), ItemSourcesAndSinks.DROP);
        host.Run(0.1f);
        Profile.AddGems(1000, SourcesAndSinks.CODE);
        Objects.Find<QVIAPCatalogHost>()!.GetProductByID("creature_box_low")!.Buy(null);
        host.Run(0.1f);
        // The purchase may put up a card; if so it is kept, and two seconds pass before the slot
        // is tapped.
        if (Objects.Find<RerollableDropItem>() is { } card) card.keep_button.Press();
        host.Run(2);
        host.Tap(Objects.Find<QuickSlots>()!.item_list.container.Children[0]);
        host.Run(0.1f);
    }

    private void Hurry()
    {
        // Written straight into the instance, past LevelBuilding, so this step is no further
        // building deed.
        Profile.GetBuildingInstance(BuildingID.ALTAR)!.level = 5;
        for (int i = 0; i < 120; i++)
        {
            host.Tap(new System.Numerics.Vector2(200, 700));
            host.Frame();
        }
        host.Run(2);
    }

    private void Collect()
    {
        var sticker = new SceneObject("sticker") { new PeelableSticker { peel_clip = null!, announce_text_fab = Templates.Get("world/announce_text") }, new WorldChunkReference { chunk = Map } };
        Scene.world.Owner.Add(sticker);
        // One frame lets the new sticker join the running scene before it is clicked.
        host.Frame();
        sticker.Get<PeelableSticker>()!.Click(default);
        // Payout is called directly, so the kills need not reach their target. Claim checks the
        // level first and returns whether it paid.
        quests.Single(static quest => quest.id == "daily_kills").Payout(Profile);
        Assert.True(quests.Single(static quest => quest.id == "gold_now").Claim(Profile));
    }
}

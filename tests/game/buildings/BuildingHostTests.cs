using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class BuildingHostTests : GameFixture
{
    private static BuildingHost Buildings => Scene.building_host;

    private static string Said => Scene.dialogue.active_messages is [.., var last] ? last.text.Text : "";

    private static void LevelTo(BuildingID id, int level)
    {
        while (Profile.GetBuildingLevel(id) < level) Profile.LevelBuilding(id);
    }

    private void Begin()
    {
        PlayAtHome();
        Profile.AddGold(1_000_000_000_000, SourcesAndSinks.CODE);
    }

    /// <summary>Three lines fit between a card's steps and its button.</summary>
    [Fact]
    public void What_the_next_level_brings_fits_on_a_card()
    {
        host.Frame();
        foreach (var id in Enum.GetValues<BuildingID>())
            for (int level = 0; level < BuildingInstance.max_level; level++)
            {
                var text = Text.Lines(BuildingHelpers.GetLocalizedDescription(id, level));
                text.At(0, 0, 102, 44);
                Assert.True(text.PreferredSize.Y <= 30, text.Text);
            }
    }

    [Fact]
    public void A_new_building_works_at_once_and_an_old_one_from_the_start()
    {
        Build(BuildingID.ALTAR, 5);
        Begin();
        Assert.NotNull(Buildings.GetImpl<AltarImpl>(BuildingID.ALTAR));
        Assert.Null(Buildings.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST));
        var unlocked = new List<BuildingID>();
        Buildings.on_unlock_building += unlocked.Add;
        LevelTo(BuildingID.ALCHEMIST, 2);
        LevelTo(BuildingID.MERCHANT, 1);
        Assert.NotNull(Buildings.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST));
        Assert.Null(Buildings.GetImpl<BuildingImpl>(BuildingID.MERCHANT));
        Assert.Equal([BuildingID.ALCHEMIST, BuildingID.MERCHANT], unlocked);
        Assert.StartsWith("Use the Condenser", Said);
    }

    [Fact]
    public void The_barracks_bring_rarer_monsters_and_fill_a_second_team_with_those_who_are_free()
    {
        Begin();
        foreach (var (kind, level) in ((CharacterPersonality, long)[])[(LESSER_DUMMY_EPIC, 99), (WARRIOR, 7), (MAGE, 9), (PALADIN, 8), (ELEMENTALIST, 6), (TOAD, 5), (RAT, 1)]) Catch(kind, level);
        Profile.data.forced_spawns.Clear();
        LevelTo(BuildingID.BARRACKS, 7);
        Assert.Equal([CharacterRarity.LEGENDARY, CharacterRarity.MASTER], Profile.data.forced_spawns.Select(static spawn => spawn.rarity));

        var team = Profile.GetParty(1).members.ConvertAll(id => Profile.GetCharacterInstance(id)!);
        Assert.Equal([5, 6, 7, 8, 9], team.Select(static monster => monster.level).Order());
        Assert.Equal(team.Select(static monster => monster.def.@class == CharacterClass.WARRIOR), team.Select(static monster => monster.def.@class == CharacterClass.WARRIOR).OrderDescending());
        Assert.StartsWith("A second team", Said);
    }

    /// <summary>Not even where the first building was built without a network.</summary>
    [Fact]
    public void The_first_building_starts_the_starter_packs_once()
    {
        Begin();
        double now = QVTime.instance.NetworkNowSecs;
        Assert.True(now > 0 && !Buildings.HasStartedNBP());
        QVTime.instance.NetworkNowSecs = -1;
        LevelTo(BuildingID.MERCHANT, 1);
        Assert.False(Buildings.HasStartedNBP());
        QVTime.instance.NetworkNowSecs = now;
        host.Run(10.1f);
        Assert.True(Buildings.HasStartedNBP());

        QVTime.instance.NetworkNowSecs += 10 * 86400.0;
        Buildings.StartNBP();
        Assert.Equal(TimeSpan.Zero, Buildings.catalog!.GetTimeUntilProductExpires(VostleProductID.new_buyer_promo));
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(11, 0, false)]
    [InlineData(12, 0, true)]
    [InlineData(0, 1, true)]
    public void The_second_outpost_or_a_wormhole_opens_the_base(int outpost, int wormholes, bool is_open)
    {
        Begin();
        (Profile.data.furthest_outpost_reached_idx, Profile.data.num_wormholes_used) = (new(0, outpost, WorldID.REGULAR), wormholes);
        Assert.Equal(new(0, 12, WorldID.REGULAR), Buildings.GetSystemUnlockRequirement());
        Assert.Equal(is_open, Buildings.HasUnlockedBuildings());
    }

    /// <summary>A fault in one machine must not stop the others.</summary>
    [Fact]
    public void Every_building_works_by_itself()
    {
        Begin();
        var worker = new Worker();
        Buildings.building_impls[BuildingID.SECRET_LAB] = new Broken();
        Buildings.building_impls[BuildingID.ALCHEMIST] = worker;
        host.ExpectError("broken");
        host.Frame();
        Buildings.building_impls.Remove(BuildingID.SECRET_LAB);
        Assert.Equal(1, worker.steps);
    }

    private sealed class Broken : BuildingImpl
    {
        public override void Step(float dt) => throw new InvalidOperationException("broken");
    }

    private sealed class Worker : BuildingImpl
    {
        public int steps;

        public override void Step(float dt) => steps++;
    }
}

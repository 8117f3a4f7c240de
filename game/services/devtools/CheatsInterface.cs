/*
 * Wires the buttons of the developer's panel to the profile and to the world generator. Started
 * gives each button one action: gold, gems and time go straight to the profile, a rarity button
 * draws a random monster, and the map buttons all pass through Teleport with their own way to find
 * the goal. DevToolsTemplates creates the buttons and must fill their fields before Started runs.
 */
using Engine;

namespace Vostle;

/// <summary>For whoever works on the game: gives monsters and money, jumps over maps and turns the clock.</summary>
public sealed class CheatsInterface : Component
{
    private const int ten_maps = 10;

    public World world;
    public WorldGenerator world_generator;
    public QVButton ten_million_gold_button;
    public QVButton one_billion_gold_button;
    public QVButton ten_gems_button;
    public QVButton hundred_gems_button;
    public QVButton teleport_ten_maps_button;
    public QVButton teleport_poi_button;
    public QVButton forest_button;
    public QVButton city_button;
    public QVButton swamp_button;
    public QVButton underworld_button;
    public QVButton one_hour_button;
    public QVButton twelve_hours_button;
    public QVButton common_button;
    public QVButton rare_button;
    public QVButton epic_button;
    public QVButton legendary_button;
    public QVButton master_button;

    /// <summary>
    /// Asked for at each click, so the buttons act on the profile of that moment.
    /// </summary>
    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private WorldSegmentDefStore Map => world.GetSegmentDefStore(WorldID.REGULAR)!;

    protected override void Started()
    {
        ten_million_gold_button.OnClick += static () => Profile.AddGold(10_000_000, SourcesAndSinks.NONE);
        one_billion_gold_button.OnClick += static () => Profile.AddGold(1_000_000_000, SourcesAndSinks.NONE);
        ten_gems_button.OnClick += static () => Profile.AddGems(10, SourcesAndSinks.NONE);
        hundred_gems_button.OnClick += static () => Profile.AddGems(100, SourcesAndSinks.NONE);
        teleport_ten_maps_button.OnClick += () => Teleport(static (map, here) => here.distance_idx + ten_maps);
        // Adding 1 starts the search on the next map, so that an outpost under the player's feet
        // is not found again.
        teleport_poi_button.OnClick += () => Teleport(static (map, here) => map.GetNextOutpostIdx(here with { distance_idx = here.distance_idx + 1 }));
        RegisterZoneTeleportButton(forest_button, BiomeID.FOREST);
        RegisterZoneTeleportButton(city_button, BiomeID.CITY);
        RegisterZoneTeleportButton(swamp_button, BiomeID.SWAMP);
        RegisterZoneTeleportButton(underworld_button, BiomeID.UNDERWORLD);
        RegisterTimeWarpButton(one_hour_button, Util.seconds_per_hour);
        RegisterTimeWarpButton(twelve_hours_button, 12 * Util.seconds_per_hour);
        RegisterRandomOfRarityButton(common_button, CharacterRarity.COMMON);
        RegisterRandomOfRarityButton(rare_button, CharacterRarity.RARE);
        RegisterRandomOfRarityButton(epic_button, CharacterRarity.EPIC);
        RegisterRandomOfRarityButton(legendary_button, CharacterRarity.LEGENDARY);
        RegisterRandomOfRarityButton(master_button, CharacterRarity.MASTER);
    }

    /// <summary>It comes as any other catch.</summary>
    public void RegisterRandomOfRarityButton(QVButton button, CharacterRarity rarity) => button.OnClick += () =>
    {
        // Drawn at the click and not when the button is wired, so each press may give another
        // monster.
        var kind = Util.Choose([.. CharacterDefStore.GetOfRarity(rarity).Values]);
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(kind, false, 1, null), CharacterSourcesAndSinks.DROP, false);
    };

    /// <summary>To the first map of that land in this dimension.</summary>
    public void RegisterZoneTeleportButton(QVButton button, BiomeID biome) =>
        button.OnClick += () => Teleport((map, here) => map.GetIdxOfNextBiomeOccurence(here with { distance_idx = 0 }, biome));

    public void RegisterTimeWarpButton(QVButton button, double secs) => button.OnClick += () => Profile.WarpTime(secs);

    private void Teleport(Func<WorldSegmentDefStore, WorldChunkIndex, int> find)
    {
        // Without a current chunk there is no place to count from, so the click does nothing.
        if (world.GetCurrentChunk()?.idx is not { } here) return;
        // Map is that of the regular world, so the index has to name this world too; depth and
        // distance stay as they were, even when the player stands in another world.
        here = here with { world_id = WorldID.REGULAR };
        // Indices start at 0, so in a world of 100 maps this is 99: from map 95 the jump of ten
        // gives 105 and ends at 99.
        int last = Map.GetWorldLength(here.depth_idx) - 1;
        world_generator.TransitionToChunkIdx(here with { distance_idx = Math.Min(find(Map, here), last) }, 1, null, null, null);
    }
}

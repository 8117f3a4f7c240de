/*
 * Sets up a small world for the benches and fills it with parties. The constructor prepares the
 * game, places camera and services, then builds the world and its one chunk; Join and Oppose need
 * all of that. Join goes through the player's profile, while Oppose takes the instances directly.
 * Make creates the monsters that both accept.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A world with one map on which only those meet who are sent there.</summary>
public sealed class Arena
{
    /// <summary>In pixels of the screen.</summary>
    private const float top_of_interface = 102;

    public readonly World world;
    public readonly WorldChunk chunk;
    public readonly ResurrectionTracker res_tracker = new();

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public Arena(BiomeID biome = BiomeID.FOREST)
    {
        // Comes first, before any template is placed or made.
        Game.Prepare();
        var root = RootTemplate.GetOrMake();
        // Half the screen's width in world units puts x = 0 at the left edge: 800 pixels at 100
        // pixels a unit would give x = 4.
        Templates.Place(new("main_camera")
        {
            new Camera { IsMain = true, Background = BiomeIDHelpers.ToCameraColor(biome) }, new CameraController { root_go = root }, new Smooth(),
        }).Position = new(Screen.Width / 2f / EngineUtil.pixels_per_unit, 0);
        Templates.Place(new("services") { res_tracker });
        var services = new Services();
        services.Add(res_tracker);
        // Set before the world and the chunk are made, so that their templates are completed with
        // the services too.
        Templates.Complete = services.Give;

        // The tracker subscribes to world.on_change_chunk in Started, so it needs its world before
        // that runs.
        world = res_tracker.world = BareWorld.Make(root);
        // Lifts the world by half the interface's height, 102 / 2 = 51 pixels, converted to units.
        world.Owner.Position = new(0, top_of_interface / 2 / EngineUtil.pixels_per_unit);
        chunk = Templates.Make(world.world_chunk_fab, world.Owner).Get<WorldChunk>()!;
        (chunk.world, chunk.def, chunk.idx, chunk.entry_direction) = (world, new() { biome = biome, length = 3 }, new(0, 1, WorldID.REGULAR), 1);
        world.current_chunk = chunk;
    }

    /// <summary>The player's party; its front stands on this tile.</summary>
    public WorldParty Join(int tile, params IEnumerable<CharacterInstance> members)
    {
        var party = new PartyInstance();
        foreach (var member in members)
        {
            // The party takes members by id only, so the profile must know each one first. A
            // monster that is already there is not added twice.
            if (Profile.GetCharacterInstance(member.id) == null) Profile.AddCharacterToInventory(member, CharacterSourcesAndSinks.STARTER, ignore_limit: true);
            party.AddMember(member.id, -1);
        }
        return new(world, party, world.GetTileCenter(tile));
    }

    /// <summary>Enemies that look to the left; their front stands on this tile.</summary>
    public WorldParty Oppose(int tile, params IEnumerable<CharacterInstance> members)
    {
        var party = new WorldParty(world, [.. members], Vector2.Zero);
        party.SetDirection(-1);
        // The party is made at zero and moved afterwards: x comes from the tile, y stays the
        // leader's own. Without members there is no leader, and this line throws.
        party.Teleport(new(world.GetTileCenter(tile).X, party.GetLeader()!.Owner.Y));
        chunk.parties.Add(party);
        return party;
    }

    public static CharacterInstance Make(CharacterPersonality kind, long level = 1) =>
        Profile.CreateCharacter(CharacterDefStore.Get(kind), is_clean: true, level, null);
}

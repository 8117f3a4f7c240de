using Engine;

namespace Vostle;

/// <summary>The world as the game shows it, without the player's party: any map can be looked at.</summary>
public sealed class SceneryStage
{
    /// <summary>The height of the screen's lower part, where the game has its interface.</summary>
    public const int interface_height = PlayInterface.bottom_height;

    public readonly World world;
    private readonly VostleCamera view;

    public WorldChunk Chunk => world.GetCurrentChunk()!;

    public SceneryStage()
    {
        var root = RootTemplate.GetOrMake();
        world = BareWorld.Make(root);
        view = new() { world = world };
        Templates.Place(new("main_camera") { new Camera { IsMain = true }, new CameraController { root_go = root }, new Follower(), view });
        var spawn_boxes = new SpawnBoxSyncer { world_generator = new() };
        Templates.Place(new("services") { spawn_boxes, spawn_boxes.world_generator });
        spawn_boxes.Init();
        LayoutSelector.Place(view);
        PlayScene.PlaceWorld(world, 0, interface_height);
    }

    public void Enter(WorldChunkIndex idx) => world.SetChunkIdx(idx, 1, false);

    /// <summary>The first map of any world that looks so.</summary>
    public void Enter(BiomeID biome) => Enter(AllMaps().First(idx => SegmentAt(idx).biome == biome));

    /// <summary>Moves the view: 0 is the map's left end, 1 its right one.</summary>
    public void Look(float share)
    {
        var bounds = view.GetBounds(Chunk);
        view.Owner.X = float.Lerp(bounds.X, MathF.Max(bounds.X, bounds.Y), share);
    }

    public static IEnumerable<WorldChunkIndex> AllMaps() =>
        from world_id in Enum.GetValues<WorldID>()
        let store = WorldSegmentDefStores.Get(world_id)
        where store != null
        from depth in Enumerable.Range(0, store.dimensions.Count)
        from distance in Enumerable.Range(0, store.GetWorldLength(depth))
        select new WorldChunkIndex(depth, distance, world_id);

    public static WorldSegmentDef SegmentAt(WorldChunkIndex idx) => WorldSegmentDefStores.Get(idx.world_id)!.GetSegmentDefForIdx(idx)!;
}

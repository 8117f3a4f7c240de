using Engine;
using Vostle;

namespace Tests;

/// <summary>One map, and the boxes from which its monsters come. Nobody is on it until a test fills it.</summary>
public abstract class MapStage : FightStage
{
    protected static VostleProfileData Progress => VostleUtil.GetProfile().data;

    protected static SpawnBoxSyncer Boxes => VostleUtil.GetSpawnBoxSyncer()!;

    protected MapStage() => OpenBoxes();

    /// <summary>As at a start of the game.</summary>
    protected static void OpenBoxes()
    {
        if (Boxes.Exists()) Objects.DestroyNow(Boxes.Owner);
        var boxes = new SpawnBoxSyncer { world_generator = new(), system_messages = new() { system_message_line_fab = Templates.Get("world/system_message") } };
        Templates.Place(new("boxes") { boxes, boxes.system_messages });
        boxes.Init();
    }

    /// <summary>From now on only monsters of this rarity appear.</summary>
    protected static void SpawnOnly(CharacterRarity rarity)
    {
        foreach (var box in new[] { Boxes.prime_spawn_box, Boxes.subprime_spawn_box })
        {
            box.Clear();
            box.Add(new((int)rarity, 1_000_000));
        }
    }

    protected static void Own(int count, int in_party = 0)
    {
        var profile = VostleUtil.GetProfile();
        for (int i = 0; i < count; i++)
        {
            var one = Make(CharacterPersonality.WARRIOR);
            profile.AddCharacterToInventory(one, CharacterSourcesAndSinks.STARTER, true);
            if (i < in_party) profile.GetParty(0).AddMember(one.id, -1);
        }
    }

    /// <summary>A map of the game, before anybody is on it.</summary>
    protected WorldChunk Open(WorldChunkIndex idx, bool is_accursed = false, WorldChunkDef? def = null)
    {
        var map = Templates.Make(World.world_chunk_fab, World.Owner).Get<WorldChunk>()!;
        (map.world, map.idx, map.is_accursed, map.entry_direction) = (World, idx, is_accursed, 1);
        map.def = def ?? World.GetSegmentDefStore(idx.world_id)!.GetSegmentDefForIdx(idx)!.chunks[0];
        return map;
    }

    protected static WorldChunkDef Wood(float length = 1, params CharacterTribe[] tribes) =>
        new() { biome = BiomeID.FOREST, length = length, tribes = tribes.Length == 0 ? [CharacterTribe.BEAST] : tribes };

    protected static WorldChunkIndex At(int distance, int depth = 0) => new(depth, distance, WorldID.REGULAR);

    protected static CharacterDef[] Kinds(IEnumerable<CharacterPersonality> party) => [.. party.Select(CharacterDefStore.Get)];
}

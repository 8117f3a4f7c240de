using Engine;

namespace Vostle;

/// <summary>Sees to it that a player's first accursed event ends with an accursed monster: one of three comes again and again until it is captured.</summary>
public sealed class AccursedEventOnboarder(World world, VostleProfileModel profile)
{
    private static readonly CharacterPersonality[] kinds = [CharacterPersonality.WAR_TURTLE, CharacterPersonality.MANTIS, CharacterPersonality.GHOST];

    public Action? on_complete;
    public readonly World world = world;
    public readonly VostleProfileModel profile = profile;
    public readonly CharacterPersonality personality_to_force = Util.Choose(kinds);

    public void Setup(Action on_complete)
    {
        this.on_complete += on_complete;
        world.on_change_chunk += OnChangeChunk;
        profile.on_add_character_to_inventory += OnAddCharacterToInventory;
        EnsureMonsterInForceQueue();
    }

    public void Teardown()
    {
        world.on_change_chunk -= OnChangeChunk;
        profile.on_add_character_to_inventory -= OnAddCharacterToInventory;
    }

    private void EnsureMonsterInForceQueue()
    {
        var queue = profile.data.forced_spawns;
        if (!queue.Exists(spawn => spawn.character_id == personality_to_force)) queue.Insert(0, new() { character_id = personality_to_force });
    }

    private void OnChangeChunk(WorldChunk chunk, int previous_distance)
    {
        if (chunk.IsAccursed() && FindForced(chunk) is { } monster) monster.self_drop_forced = true;
        if (chunk.idx.IsHome()) EnsureMonsterInForceQueue();
    }

    private WorldCharacter? FindForced(WorldChunk chunk) =>
        chunk.GetParties().SelectMany(static party => party.GetViewMembers()).FirstOrDefault(member => member.instance.def.personality == personality_to_force);

    private void OnAddCharacterToInventory(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (character.def.personality != personality_to_force) return;
        Teardown();
        on_complete.Raise();
    }
}

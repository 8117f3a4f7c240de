/*
 * Adds, finds and removes the monsters' bodies in the shared characters list. A body made here is
 * initialised before it is listed, so whoever walks the list finds its instance set.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public partial class World
{
    public WorldCharacter AddWorldCharacter(CharacterInstance character_instance, Vector2? spawn_loc = null)
    {
        var go = Templates.Make(world_character_fab, Owner);
        go.Position = spawn_loc ?? new(0, 0.5f);
        var character = go.Get<WorldCharacter>()!;
        character.Init(this, character_instance);
        return AddWorldCharacter(character);
    }

    public WorldCharacter AddWorldCharacter(WorldCharacter character)
    {
        characters.Add(character);
        return character;
    }

    /// <summary>
    /// Accepts null or a body already destroyed and then does nothing. Otherwise the body leaves
    /// the list before its object is destroyed.
    /// </summary>
    public void RemoveWorldCharacter(WorldCharacter? character)
    {
        if (!character.Exists()) return;
        characters.Remove(character);
        Destroy(character.Owner);
    }

    /// <summary>
    /// Searches in order of arrival; null when no body has the id.
    /// </summary>
    public WorldCharacter? GetWorldCharacter(long id)
    {
        foreach (var character in characters)
            if (character.instance.id == id) return character;
        return null;
    }

    /// <summary>The player's monsters come from the collection, enemies from their bodies.</summary>
    public CharacterInstance? GetCharacterInstance(long id) =>
        VostleUtil.GetProfile().GetCharacterInstance(id) ?? GetWorldCharacter(id)?.instance;
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Something that lies on the ground: gold, an item, a captured monster or a formation.</summary>
public sealed class WorldItem : Component, IFrame, ITrigger
{
    public int gold_amount;
    public ItemInstance? item_instance;
    public CharacterInstance? character_instance;
    public FormationInstance? formation_instance;
    public World world;
    public AudioClip gold_sfx;
    public Template announce_text_fab;
    public bool is_collectible;
    public bool was_collected;

    // Places are in world space.

    public void Init(World world, ItemInstance instance, Vector2 position) { }

    public void Init(World world, CharacterInstance character_instance, Vector2 position) { }

    public void Init(World world, FormationInstance instance, Vector2 position) { }

    public void Init(World world, int gold_amount, Vector2 position) { }

    public void Frame(float dt) { }

    public void Entered(Box other) { }

    public void Stays(Box other) { }

    public bool IsCharacter() => character_instance != null;

    public void Collect() { }
}

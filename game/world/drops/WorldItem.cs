/*
 * Runs one drop from its first jump to its pickup. Each Init stores one kind of load and calls
 * Appear, which sets the sprite and starts the jump; until that lands, is_collectible is false and
 * the drop can't be taken. From then on Frame pulls it after a party that has passed, and the
 * touch of a player's character leads through Stays to Collect, which hands the load to the
 * profile. Once that succeeds, was_collected blocks further pickups while the sprite fades and the
 * world removes the drop.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Something that lies on the ground: gold, an item, a captured monster or a formation.</summary>
public sealed class WorldItem : Component, IFrame, ITrigger
{
    /// <summary>In hundreds of art pixels.</summary>
    private const float jump_height = 0.25f, bob_height = 0.05f;
    /// <summary>In seconds.</summary>
    private const float jump_time = 0.4f, spin_time = 0.35f, fade_time = 0.25f;
    /// <summary>Drops follow a party that has passed them, by this share of the way in a sixtieth of a second.</summary>
    private const float pull = 0.03f;

    /// <summary>
    /// A drop carries one of these four loads. Collect tests them in this order and gives only the
    /// first it finds.
    /// </summary>
    public int gold_amount;
    public ItemInstance? item_instance;
    public CharacterInstance? character_instance;
    public FormationInstance? formation_instance;
    public World world;
    public PlayScene? play_scene;
    public GoldEventRunner? gold_events;
    public AudioClip gold_sfx;
    public Template announce_text_fab;
    public bool is_collectible;
    /// <summary>
    /// True only once the profile has taken the load, so a refused drop can be tried again.
    /// </summary>
    public bool was_collected;

    // Places are in world space.

    public void Init(World world, ItemInstance instance, Vector2 position)
    {
        item_instance = instance;
        Appear(world, ItemTypeHelpers.GetSprite(instance.item_type), position);
    }

    public void Init(World world, CharacterInstance character_instance, Vector2 position)
    {
        this.character_instance = character_instance;
        Appear(world, CharacterDataHelpers.GetCapsuleSprite(character_instance.def.rarity), position);
    }

    public void Init(World world, FormationInstance instance, Vector2 position)
    {
        formation_instance = instance;
        Appear(world, FormationHelpers.GetSprite(FormationDefStore.Get(instance.formation_def_id)), position);
    }

    /// <summary>
    /// Gold is shown at scale one, whatever the template has; the other overloads leave the scale
    /// alone.
    /// </summary>
    public void Init(World world, int gold_amount, Vector2 position)
    {
        this.gold_amount = gold_amount;
        Owner.Scale = Vector2.One;
        Appear(world, GoldDropHelpers.GetSpriteForAmount(gold_amount), position);
    }

    private void Appear(World world, Sprite? sprite, Vector2 position)
    {
        this.world = world;
        var renderer = Get<SpriteRenderer>()!;
        (renderer.Sprite, renderer.Order) = (sprite, 2);
        Owner.WorldPosition = position;
        Owner.Turn(720, spin_time).Relative();
        // The jump ends where it began, so the drop only goes up and comes down. Bobbing waits for
        // the landing, since both move the drop's height.
        Owner.Jump(Owner.Position, jump_height, jump_time).OnComplete(() =>
        {
            is_collectible = true;
            var bob = Owner.MoveY(bob_height, 1).Relative().Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth);
            // Drops that land together start at different points of the bob, so they don't move as
            // one.
            bob.Seek(EngineRandom.Range(0, 0.35f));
        });
    }

    public void Frame(float dt)
    {
        if (!is_collectible || was_collected || play_scene?.GetPlayerParty() is not { } party) return;
        float target = party.GetPosition().X;
        // Only a drop to the left of the party is pulled, and one that wouldn't fit is left lying.
        if (Owner.X >= target || !HasRoom()) return;
        // The exponent makes the pull independent of the frame rate: at 60 frames a second a frame
        // covers 3 % of the way, at 30 it covers 1 - 0.97 * 0.97, or about 5.9 %.
        Owner.X += (target - Owner.X) * (1 - MathF.Pow(1 - pull, dt * 60));
    }

    /// <summary>
    /// Decides only about the pull; Collect relies on the answer of the profile's own methods. Gold
    /// and formations pass without a limit.
    /// </summary>
    private bool HasRoom()
    {
        var profile = VostleUtil.GetProfile();
        if (gold_amount >= 1) return true;
        if (item_instance != null) return profile.data.item_inventory.Count < VostleProfileModel.max_num_items;
        return character_instance == null || profile.GetTotalNumCharactersInBag() < profile.GetMaxNumCharacters();
    }

    public void Stays(Box other)
    {
        if (is_collectible && !was_collected && other.Get<WorldCharacter>() is { allegiance: CharacterAllegiance.PLAYER }) Collect();
    }

    public bool IsCharacter() => character_instance != null;

    /// <summary>Gives the player what it carries. A drop that finds no room stays where it is, and is offered again.</summary>
    public void Collect()
    {
        if (was_collected || !is_collectible) return;
        var profile = VostleUtil.GetProfile();
        if (gold_amount >= 1)
        {
            profile.AddGold(gold_amount, SourcesAndSinks.LOOT);
            was_collected = true;
            AnnounceGold();
        }
        else if (item_instance != null) was_collected = profile.AddItemToInventory(item_instance, ItemSourcesAndSinks.DROP);
        else if (character_instance != null) was_collected = profile.AddCharacterToRerollInventory(character_instance, CharacterSourcesAndSinks.DROP, false);
        else if (formation_instance != null) was_collected = profile.AddFormationToInventory(formation_instance);
        // The sprite stays for 0.25 s and fades for another 0.25 s, and only then does the world
        // let go of the drop.
        if (was_collected) Get<SpriteRenderer>()!.Fade(0, fade_time).Delay(fade_time).OnComplete(() => world.RemoveWorldItem(this));
    }

    private void AnnounceGold()
    {
        // The multiplier only adds a note to the words, such as " (2x)"; the sum shown is the one
        // credited. Without a runner it counts as 1 and adds nothing.
        float event_multiplier = gold_events?.GetCurrentGoldEventMultiplier() ?? 1;
        string bonus = event_multiplier > 1 ? $" ({event_multiplier:N0}x)" : "";
        string news = $"{NumberAbbreviator.Suffix(gold_amount, 3)} gold!{bonus}";
        DamageTextCharacter.Announce(announce_text_fab, Owner, Vector2.Zero, 1, news, DamageTextCharacter.gold_color);
        EngineUtil.GetAudioPlayer()?.Play(gold_sfx);
    }
}

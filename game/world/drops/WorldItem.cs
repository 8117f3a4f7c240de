using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Something that lies on the ground: gold, an item, a captured monster or a formation.</summary>
public sealed class WorldItem : Component, IFrame, ITrigger
{
    private const float jump_height = 0.25f, jump_time = 0.4f, spin_time = 0.35f, bob_height = 0.05f, fade_time = 0.25f;
    /// <summary>What the party has passed comes after it: so much of the way in a sixtieth of a second.</summary>
    private const float pull = 0.03f, time_to_make_room = 60;

    public int gold_amount;
    public ItemInstance? item_instance;
    public CharacterInstance? character_instance;
    public FormationInstance? formation_instance;
    public World world;
    public AudioClip gold_sfx;
    public Template announce_text_fab;
    public bool is_collectible;
    public bool was_collected;
    private WinSize win;
    private CharacterPersonality giver;
    private SceneObject? treasure;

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

    public void Init(World world, int gold_amount, Vector2 position, CharacterPersonality giver)
    {
        (this.gold_amount, this.giver) = (gold_amount, giver);
        Owner.Scale = Vector2.One;
        Appear(world, GoldDropHelpers.GetSpriteForAmount(gold_amount), position);
        win = world.gold_habit.Judge(gold_amount, GetUsualGold() ?? gold_amount);
    }

    /// <summary>From a common monster of this map.</summary>
    private int? GetUsualGold() => world.GetCurrentChunk() is not { } map ? null : GoldDropHelpers.AddBonuses(
        (int)GoldDropHelpers.AutoGoldDropToLong(world.GetSegmentDefStore(WorldID.REGULAR)!.GetAbsoluteIdx(map.idx), CharacterRarity.COMMON, false),
        VostleUtil.GetPlayScene()?.GetPlayerParty());

    private void Appear(World world, Sprite? sprite, Vector2 position)
    {
        this.world = world;
        var renderer = Get<SpriteRenderer>()!;
        (renderer.Sprite, renderer.Order) = (sprite, 2);
        Owner.WorldPosition = position;
        Owner.Turn(720, spin_time).Relative();
        Owner.Jump(Owner.Position, jump_height, jump_time).OnComplete(() =>
        {
            is_collectible = true;
            if (win != WinSize.USUAL) treasure = Treasure.Spill(win, Owner);
            else if (IsPrecious()) treasure = Treasure.Glint(Owner);
            var bob = Owner.MoveY(bob_height, 1).Relative().Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth);
            bob.Seek(EngineRandom.Range(0, 0.35f));
        });
    }

    public void Frame(float dt)
    {
        if (!is_collectible || was_collected || VostleUtil.GetPlayScene()?.GetPlayerParty() is not { } party) return;
        float target = party.GetPosition().X;
        if (Owner.X >= target || !HasRoom()) return;
        Owner.X += (target - Owner.X) * (1 - MathF.Pow(1 - pull, dt * 60));
    }

    private bool HasRoom()
    {
        var profile = VostleUtil.GetProfile();
        if (gold_amount >= 1) return true;
        if (item_instance != null) return profile.data.item_inventory.Count < VostleProfileModel.max_num_items;
        return character_instance == null || profile.GetTotalNumCharactersInBag() < profile.GetMaxNumCharacters() || profile.WouldAutoSell(character_instance) || MayOverfill;
    }

    /// <summary>Nobody shall lose the first of a kind, nor whom the altar waits for. And whoever has gone for a while can't make room: then the bag takes as many as in a time away.</summary>
    private bool MayOverfill => character_instance is { } guest && (!VostleUtil.GetProfile().HasKnown(guest.def) || VostleUtil.GetProfile().IsMissedAtAltar(guest.def, []))
        || OfflineProgress.GetRoom() > 0 && Math.Min(Clock.RealNow, Input.TimeSinceTouch) > time_to_make_room;

    public void Stays(Box other)
    {
        if (is_collectible && !was_collected && other.Get<WorldCharacter>() is { allegiance: CharacterAllegiance.PLAYER }) Collect();
    }

    /// <summary>Worth a second look.</summary>
    private bool IsPrecious() => character_instance != null || formation_instance != null
        || item_instance != null && ItemDefStore.Get(item_instance.item_type).size is ItemSize.LARGE or ItemSize.MEGA or ItemSize.GREATER;

    public bool IsCharacter() => character_instance != null;

    /// <summary>What finds no room stays where it is, and is offered again.</summary>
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
        else if (character_instance != null) was_collected = profile.AddCharacterToRerollInventory(character_instance, CharacterSourcesAndSinks.DROP, MayOverfill);
        else if (formation_instance != null) was_collected = profile.AddFormationToInventory(formation_instance);
        if (was_collected)
        {
            Destroy(treasure);
            Get<SpriteRenderer>()!.Fade(0, fade_time).Delay(fade_time).OnComplete(() => world.RemoveWorldItem(this));
        }
    }

    private void AnnounceGold()
    {
        float event_multiplier = VostleUtil.GetGoldEventRunner()?.GetCurrentGoldEventMultiplier() ?? 1;
        string bonus = event_multiplier > 1 ? $" ({event_multiplier:N0}x)" : "";
        string news = $"{NumberAbbreviator.Suffix(gold_amount, 3)} gold!{bonus}";
        if (win == WinSize.USUAL)
        {
            DamageTextCharacter.Announce(announce_text_fab, Owner, Vector2.Zero, 1, news, DamageTextCharacter.gold_color);
            EngineUtil.GetAudioPlayer()?.Play(gold_sfx);
            return;
        }
        // Nobody expects it, so it says where it comes from.
        string from = giver == CharacterPersonality.NONE ? "" : $"<size=8>{CharacterDataHelpers.GetLocalizedString(giver)}:</size>\n";
        Windfall.Present(Owner, win, from + news, gold_amount);
    }
}

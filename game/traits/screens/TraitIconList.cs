using Engine;

namespace Vostle;

/// <summary>The strip with a monster's traits: the innate one in its frame, the learned ones by name, then the free slots.</summary>
public sealed partial class TraitIconList : Component, IFrame
{
    private const int most_slots = 8, usual_slots = 6;

    private IDisposable? proc_message_token;
    private IDisposable? counter_message_token;

    public List<TraitIcon> icons = [];
    public Rectangle core_container;
    public BiomeSyncedColour even_color = new();
    public BiomeSyncedColour odd_color = new();

    public CharacterInstance? character;
    public Rgba slot_color;
    public Rgba core_slot_color;
    public int num_slots_filled;
    public int num_empty_slots;
    /// <summary>The row that holds the strip: its place among its siblings decides the colours.</summary>
    public SceneObject? super_parent;
    /// <summary>The traits in the order in which they are shown.</summary>
    public List<TraitInstance> synced_traits = [];

    protected override void Created()
    {
        proc_message_token = Hub.Subscribe<TraitProcMessage>(OnProc);
        counter_message_token = Hub.Subscribe<TraitCounterMessage>(OnCounter);
    }

    protected override void Destroyed()
    {
        proc_message_token?.Dispose();
        counter_message_token?.Dispose();
    }

    /// <summary>Sorts the list that it is given.</summary>
    public void Init(List<TraitInstance> traits, CharacterInstance character, SceneObject super_parent)
    {
        this.super_parent = super_parent;
        even_color.Init();
        odd_color.Init();
        Init(traits, character, GetSlotColor(-1), GetOtherSlotColor());
    }

    /// <summary>Sorts the list that it is given.</summary>
    public void Init(List<TraitInstance> traits, CharacterInstance character, Rgba slot_color, Rgba core_slot_color)
    {
        (this.character, this.slot_color, this.core_slot_color) = (character, slot_color, core_slot_color);
        var core = character.def.ability;
        traits.Sort((a, b) =>
            a.trait_id == core ? (b.trait_id == core ? 0 : -1) : b.trait_id == core ? 1 : string.CompareOrdinal(a.trait_id.ToString(), b.trait_id.ToString()));

        synced_traits.Clear();
        num_slots_filled = 0;
        foreach (var trait in traits)
        {
            if (trait.trait_id == core) SyncCoreSlot(trait);
            else SyncSlotIdx(num_slots_filled++, trait);
            synced_traits.Add(trait);
        }
        core_container.Owner.Active = core != TraitID.NONE;
        SyncFreeSlots(CharacterDataHelpers.GetDesiredNumSlots(character.def, character.fusion_level));
    }

    /// <summary>Fills up with empty slots to at least six. Those that the monster will never have are shown closed.</summary>
    private void SyncFreeSlots(int capacity)
    {
        int shown = Math.Max(usual_slots, capacity);
        num_empty_slots = shown - num_slots_filled;
        for (int i = num_slots_filled; i < shown; i++) SyncEmptySlotIdx(i, i >= capacity);
        for (int i = usual_slots; i < icons.Count; i++) icons[i].Owner.Active = shown > i;
    }

    public void SyncSlotIdx(int i, TraitInstance subject) => GetIconAtIdx(i)?.Init(subject, character);

    public void SyncCoreSlot(TraitInstance subject)
    {
        CoreIcon?.Init(subject, character);
        core_container.Get<Image>()!.Color = core_slot_color;
    }

    public void SyncEmptySlotIdx(int i, bool is_unfillable) => GetIconAtIdx(i)?.Init(is_unfillable, slot_color);

    private TraitIcon? CoreIcon => core_container.Owner.GetInAll<TraitIcon>();

    /// <summary>The icon of a slot. With eight slots, the fourth one is the last picture, which ends the first row.</summary>
    public TraitIcon? GetIconAtIdx(int idx)
    {
        if (idx < 0 || idx >= icons.Count) return null;
        if (character == null || idx < 3 || CharacterDataHelpers.GetDesiredNumSlots(character.def, character.fusion_level) < most_slots) return icons[idx];
        return icons[idx == 3 ? most_slots - 1 : idx - 1];
    }

    /// <summary>The colour of empty slots in a row. -1 means the row that holds the strip.</summary>
    public Rgba GetSlotColor(int override_idx)
    {
        int idx = override_idx == -1 ? super_parent.OrNone()?.SiblingIndex ?? 0 : override_idx;
        return (idx % 2 == 0 ? odd_color : even_color).GetColor();
    }

    public Rgba GetOtherSlotColor() => GetSlotColor((super_parent.OrNone()?.SiblingIndex ?? 0) + 1);

    /// <summary>The strip follows the biome, and its row when that is moved.</summary>
    public void Frame(float dt)
    {
        if (!super_parent.Exists()) return;
        even_color.Step(dt);
        odd_color.Step(dt);
        Rgba color = GetSlotColor(-1), core_color = GetOtherSlotColor();
        if (color == slot_color && core_color == core_slot_color) return;
        (slot_color, core_slot_color) = (color, core_color);
        for (int i = 0; i < num_empty_slots; i++) GetIconAtIdx(num_slots_filled + i)?.SetColor(color);
        core_container.Get<Image>()!.Color = core_color;
    }
}

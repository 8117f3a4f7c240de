using Engine;

namespace Vostle;

/// <summary>The items in reach: a tap uses one, or chooses it for whoever asks.</summary>
public sealed class QuickSlots : Component, IFrame
{
    public GlobalStatusEffectsView status_effects_view;
    public AudioClip potion_use_clip;
    public AudioPlayer audio_player;
    public readonly List<IItemImpl> item_impls = [];
    public QuickSlotsMode mode = QuickSlotsMode.REGULAR;

    public void Frame(float dt) { }

    public void StartSelectionMode(Action<ItemInstance?> on_choose, Func<ItemInstance, bool>? can_choose) { }

    public void EndSelectionMode() => mode = QuickSlotsMode.REGULAR;

    public void SyncList() { }
}

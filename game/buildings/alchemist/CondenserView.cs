/*
 * Runs the condenser's page, from choosing two potions to the cooldown. A click on a slot opens
 * the picker; the chosen item fills the slot, the output is previewed, and Sync brings the page up
 * to date. GetIntendedViewState derives the state from the slots and the machine, and Show draws
 * it. Start hands both potions to the condenser and keeps what it returns.
 */
using Engine;

namespace Vostle;

/// <summary>The condenser's page: two potions go in, one comes out.</summary>
public sealed class CondenserView : MachineView<CondenserViewState>
{
    private ItemInstance? input_0;
    private ItemInstance? input_1;
    /// <summary>
    /// A preview while potions are being chosen, the real product after Start, and null when the
    /// two don't mix.
    /// </summary>
    private ItemInstance? output;

    public ItemPicker item_picker;
    public QVButton slot_0_button;
    public QVButton slot_1_button;
    public Image slot_0_icon;
    public Image slot_1_icon;
    public Image out_slot_icon;

    protected override AlchemistSection Section => impl.condenser;

    protected override string Deed => "CONDENSE";

    protected override void Created()
    {
        base.Created();
        slot_0_button.OnClick += () => OnClickInSlot(item => input_0 = item);
        slot_1_button.OnClick += () => OnClickInSlot(item => input_1 = item);
    }

    /// <summary>
    /// Takes up what lies in the machine, so that a running cooldown shows its potions again.
    /// </summary>
    protected override void Load() => (input_0, input_1, output) = (State.condenser_input_0, State.condenser_input_1, State.condenser_output);

    public override CondenserViewState GetIntendedViewState()
    {
        // PENDING_0 means that slot 0 is still empty, PENDING_1 the same for slot 1. The cooldown
        // is asked about only when both are filled.
        var state = (input_0, input_1) switch
        {
            (null, null) => CondenserViewState.IDLE,
            (null, _) => CondenserViewState.PENDING_0,
            (_, null) => CondenserViewState.PENDING_1,
            _ => impl.IsCondenserActive() ? CondenserViewState.COOLDOWN : CondenserViewState.PENDING,
        };
        // Added on top, so the page still knows what it would show online; states are therefore
        // tested with HasFlag.
        return impl.IsOnline() ? state : state | CondenserViewState.OFFLINE;
    }

    protected override void Show(CondenserViewState state)
    {
        bool is_resting = state.HasFlag(CondenserViewState.COOLDOWN);
        slot_0_button.Interactable = slot_1_button.Interactable = !is_resting;
        slot_0_icon.Sprite = GetSprite(input_0, "icon_plus");
        slot_1_icon.Sprite = GetSprite(input_1, "icon_plus");
        out_slot_icon.Sprite = GetSprite(output, "icon_question");
        // Both slots filled without an output means that the pair has no result. With a slot empty
        // the flag is PENDING_0 or PENDING_1, a bit of its own, and the text is ???.
        results_text.Text = "RESULT\n" + (
            output != null ? ItemTypeHelpers.GetLocalizedName(output.item_type)
            : state.HasFlag(CondenserViewState.PENDING) ? "INVALID COMBO" : "???");
        if (is_resting) ShowCooldown();
        else ShowStart(input_0 != null && input_1 != null && output != null);
    }

    private static Sprite? GetSprite(ItemInstance? item, string otherwise) => item == null ? Skin.Sprite(otherwise) : ItemTypeHelpers.GetSprite(item.item_type);

    private void OnClickInSlot(Action<ItemInstance?> fill)
    {
        // What is cooling down stays in its slots until the machine is empty.
        if (impl.IsCondenserActive()) return;
        item_picker.Choose(item =>
        {
            // The slot is filled before the preview, which needs both potions as they now stand. A
            // null would empty the slot and clear the output.
            fill(item);
            output = input_0 != null && input_1 != null && impl.CanCondense(input_0, input_1) ? impl.PreviewCondense(input_0, input_1) : null;
            Sync(true);
        }, item => item != input_0 && item != input_1 && impl.CanCondense(item));
    }

    protected override void Start()
    {
        if (input_0 == null || input_1 == null || impl.IsCondenserActive()) return;
        // The result replaces the preview, so a refusal by the condenser clears the output.
        output = impl.Condense(input_0, input_1);
        Sync(false);
    }
}

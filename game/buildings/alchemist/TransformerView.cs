/*
 * Shows the machine that turns one item into another or destroys it. A tap on the slot opens the
 * ItemPicker, and its answer becomes a pending input whose odds are shown. Start passes that input
 * to the AlchemistImpl, and the page then shows the result while the machine rests. Show picks one
 * of three Sync methods by the state that GetIntendedViewState works out from input, output and
 * the machine's activity.
 */
using Engine;

namespace Vostle;

/// <summary>One item in, another one out.</summary>
public sealed class TransformerView : MachineView<TransformerViewState>
{
    private ItemInstance? input;
    /// <summary>
    /// Null has two meanings: nothing has been transformed yet, or, while the machine is active,
    /// the item was destroyed.
    /// </summary>
    private ItemInstance? output;

    public ItemPicker item_picker;
    public QVButton in_slot_button;
    public Image in_slot_icon;
    public Image out_slot_icon;

    protected override AlchemistSection Section => impl.transformer;

    protected override string Deed => "TRANSFORM";

    protected override void Created()
    {
        base.Created();
        in_slot_button.OnClick += OnClickInSlot;
    }

    protected override void Load() => (input, output) = (State.transformer_input, State.transformer_output);

    public override TransformerViewState GetIntendedViewState()
    {
        // Activity is asked before output, or a destroyed item, which leaves no output, would pass
        // for PENDING during the rest.
        var state = input == null ? TransformerViewState.IDLE
            : impl.IsTransformerActive() ? TransformerViewState.COOLDOWN
            : output != null ? TransformerViewState.IDLE : TransformerViewState.PENDING;
        return impl.IsOnline() ? state : state | TransformerViewState.OFFLINE;
    }

    protected override void Show(TransformerViewState state)
    {
        in_slot_button.Interactable = !state.HasFlag(TransformerViewState.COOLDOWN);
        // An input may still be held after the rest is over; as the state is IDLE then, the slot
        // shows the plus.
        in_slot_icon.Sprite = input == null || state.HasFlag(TransformerViewState.IDLE) ? Skin.Sprite("icon_plus") : ItemTypeHelpers.GetSprite(input.item_type);
        if (state.HasFlag(TransformerViewState.COOLDOWN)) SyncCooldownView();
        else if (state.HasFlag(TransformerViewState.PENDING)) SyncPendingView();
        else SyncIdleView();
    }

    private void SyncIdleView()
    {
        ShowStart(false);
        out_slot_icon.Sprite = Skin.Sprite("icon_question");
        results_text.Text = "ODDS\n?% - ???\n?% - ???";
    }

    private void SyncPendingView()
    {
        ShowStart(true);
        var result = impl.GetPotentialTransformerOutput(input!);
        out_slot_icon.Sprite = GetPreview(result.odds.og_size);
        // The lines of the odds end in a line break, which would be left hanging when there is no
        // chance of destruction.
        results_text.Text = $"ODDS\n{result}".TrimEnd();
    }

    /// <summary>
    /// Two sizes have pictures under other names: LESSER gives "minor_preview_icon". Other sizes
    /// use their own name in lower case.
    /// </summary>
    private static Sprite? GetPreview(ItemSize size) => Sprites.Get("gui_atlas", size switch
    {
        ItemSize.LESSER => "minor",
        ItemSize.GREATER => "major",
        _ => size.ToString().ToLowerInvariant(),
    } + "_preview_icon");

    private void SyncCooldownView()
    {
        ShowCooldown();
        out_slot_icon.Sprite = output == null ? Skin.Sprite("icon_destroyed") : ItemTypeHelpers.GetSprite(output.item_type);
        // A destroyed item has no output to name, so the input's name follows "Destroyed ".
        results_text.Text = "RESULT\n" + (output == null ? "Destroyed " : "") + ItemTypeHelpers.GetLocalizedName((output ?? input!).item_type);
    }

    public void OnClickInSlot()
    {
        if (impl.IsTransformerActive()) return;
        item_picker.Choose(item =>
        {
            (input, output) = (item, null);
            // Forced, because swapping one pending item for another leaves the state at PENDING
            // and the old icon and odds would stay. If the player chose nothing, input is null and
            // the page turns IDLE.
            Sync(true);
        }, null);
    }

    protected override void Start()
    {
        // The second of two presses in one frame finds it at work.
        if (input == null || impl.IsTransformerActive()) return;
        output = impl.Transform(input);
        // No force is needed: once the machine is active, the state has gone from PENDING to
        // COOLDOWN.
        Sync(false);
    }
}

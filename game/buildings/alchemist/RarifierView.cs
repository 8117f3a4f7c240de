/*
 * Lets the player exchange monsters for a rarer one. A rarity button calls Pick, which leaves for
 * the inventory and comes back through GoToRarifier with the chosen monsters; Init then lays them
 * in as a pending input. Start hands them to the AlchemistImpl and keeps the monster it returns,
 * and Cancel empties the page again. Neither of them redraws: the next Frame in MachineView sees
 * the new state and calls Show.
 */
using Engine;

namespace Vostle;

/// <summary>The rarifier's page: many monsters go in, a rarer one comes out. Without any, it shows which rarities can be exchanged.</summary>
public sealed class RarifierView : MachineView<RarifierViewState>
{
    /// <summary>
    /// Replaced as a whole and not changed in place here, since after Load it may be the very list
    /// in the saved state.
    /// </summary>
    private List<CharacterInstance> inputs = [];
    private CharacterInstance? output;

    public WorkArea work_area;
    public Template input_fab;
    public SceneObject input_container;
    public QVButton input_cancel_button;
    public SceneObject entrypoint_container;
    /// <summary>One button for each rarity that can go in.</summary>
    public List<RarityButton> input_buttons = [];
    /// <summary>Shows the rarity of the monster to come.</summary>
    public Image preview_icon;
    public CharacterPortrait output_portrait;

    protected override AlchemistSection Section => impl.rarifier;

    protected override string Deed => "RARIFY";

    protected override void Created()
    {
        base.Created();
        input_cancel_button.OnClick += Cancel;
        foreach (var button in input_buttons) button.button.OnClick += () => Pick(button.rarity);
    }

    protected override void Load() => (inputs, output) = (State.rarifier_inputs ?? [], State.rarifier_output);

    /// <summary>Opens the page with the monsters that the player has just chosen, unless the machine works on others.</summary>
    public void Init(AlchemistImpl impl, List<CharacterInstance> chosen)
    {
        // This has to come first, because it loads the saved monsters and would overwrite the
        // chosen ones.
        Init(impl);
        if (chosen.Count == 0 || impl.IsRarifierActive()) return;
        (inputs, output) = ([.. chosen], null);
        // Forced, because the page may have been PENDING already with other monsters.
        Sync(true);
    }

    public override RarifierViewState GetIntendedViewState()
    {
        // Monsters without an output are PENDING. Once there is an output, the machine's activity
        // decides: COOLDOWN while it works, and IDLE afterwards, even if the old monsters are
        // still in the list.
        var state = inputs.Count == 0 ? RarifierViewState.IDLE
            : output == null ? RarifierViewState.PENDING
            : impl.IsRarifierActive() ? RarifierViewState.COOLDOWN : RarifierViewState.IDLE;
        return impl.IsOnline() ? state : state | RarifierViewState.OFFLINE;
    }

    protected override void Show(RarifierViewState state)
    {
        // OFFLINE may be joined to any of these states, so they are tested as flags and not with
        // ==. A flag of 0 would match every state.
        bool is_idle = state.HasFlag(RarifierViewState.IDLE), is_resting = state.HasFlag(RarifierViewState.COOLDOWN);
        entrypoint_container.Active = is_idle;
        foreach (var button in input_buttons) button.Sync(impl);
        input_cancel_button.Owner.Active = !is_idle && !is_resting;
        // The windows are made anew on each redraw; without this the old ones would stay beside
        // them.
        EngineUtil.DestroyAllChildren(input_container);
        if (!is_idle)
            foreach (var monster in inputs) Templates.Make<CharacterPortrait>(input_fab, input_container).Init(monster, false);

        // Only a pending input has a preview. If PreviewRarify gives NONE, the start button below
        // stays grey.
        var rarity = is_idle || is_resting ? CharacterRarity.NONE : impl.PreviewRarify(inputs);
        preview_icon.Owner.Active = rarity != CharacterRarity.NONE;
        if (rarity != CharacterRarity.NONE) preview_icon.Sprite = Skin.Sprite(Skin.NameOf(rarity) + "_preview_icon");
        output_portrait.Owner.Active = is_resting;
        if (is_resting)
        {
            ShowCooldown();
            output_portrait.Init(output!, false);
            // COOLDOWN is given only with an output, so it can't be null here. Its own rarity
            // replaces NONE, and the text below takes its colour from that.
            rarity = output!.def.rarity;
            results_text.Text = CharacterDataHelpers.GetLocalizedString(output.def.personality);
        }
        else
        {
            ShowStart(rarity != CharacterRarity.NONE);
            results_text.Text = is_idle ? "???" : rarity.ToString();
        }
        results_text.Color = Tone.Of(rarity);
    }

    private void Pick(CharacterRarity rarity)
    {
        if (impl.GetRarifierRecipe(rarity)?.num is not { } num || impl.IsRarifierActive()) return;
        // With a num of 3, a fourth monster is refused, but a chosen one still passes the test, so
        // it can be taken out again. The last test holds at exactly 3.
        work_area.GoToInventoryScene(
            [
                new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
                new(CharacterDataHelpers.ToInventoryFilterID(rarity)),
            ],
            "rarifier", [], num, chosen => work_area.GoToRarifier([.. chosen]), () => work_area.GoToRarifier([]),
            (monster, chosen) => chosen.Count < num || chosen.Contains(monster), chosen => chosen.Count == num);
    }

    private void Cancel()
    {
        // The chosen monsters were held by this page alone until Start, so forgetting them is
        // enough.
        if (!impl.IsRarifierActive()) (inputs, output) = ([], null);
    }

    protected override void Start()
    {
        // A second press while the machine works must not use up monsters again. If no monster
        // comes back, output stays null and the page stays PENDING.
        if (!impl.IsRarifierActive()) output = impl.Rarify(inputs);
    }
}

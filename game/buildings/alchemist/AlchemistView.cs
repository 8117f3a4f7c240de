/*
 * Switches the alchemist's sheet between the choice of a machine and the pages of the three
 * machines. The buttons lead to the Show methods, which make one page active, set the heading and
 * hand the page the building's logic. Frame keeps the locks and the offline sign up to date.
 * Monsters chosen elsewhere come back through OpenRarifier.
 */
using Engine;

namespace Vostle;

/// <summary>The alchemist's sheet: the choice of a machine, or one of them.</summary>
public sealed class AlchemistView : BuildingPanel, IFrame
{
    public BuildingHost building_host;
    public BuildingBackendView backend;
    public Ribbon heading;
    public MachineButton transformer_button;
    public MachineButton condenser_button;
    public MachineButton rarifier_button;
    public SceneObject entry_container;
    public TransformerView transformer_view;
    public CondenserView condenser_view;
    public RarifierView rarifier_view;
    public SceneObject external_offline_label;

    /// <summary>
    /// Looked up at each use and possibly null. Frame and OpenRarifier stop in that case; the
    /// methods that show a machine's page need it to be there.
    /// </summary>
    private AlchemistImpl? Alchemist => building_host.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST);

    protected override void Created()
    {
        transformer_button.on_open = ShowTransformer;
        condenser_button.on_open = ShowCondenser;
        // From the button the rarifier starts with no monsters chosen.
        rarifier_button.on_open = () => ShowRarifier([]);
    }

    public override void Init(BuildingListItem list_item) => backend.Init(list_item, 0, ShowEntry);

    /// <summary>Opens the rarifier for whoever comes back from the choice of monsters, perhaps without any.</summary>
    public void OpenRarifier(List<CharacterInstance> inputs)
    {
        if (Alchemist == null) return;
        backend.Open(true);
        // Comes last, so that the rarifier's page stays on view whatever opening the sheet has
        // shown.
        ShowRarifier(inputs);
    }

    public void ShowEntry() => Show(entry_container, "Alchemist");

    public void ShowTransformer()
    {
        Show(transformer_view.Owner, "Transformer");
        transformer_view.Init(Alchemist!);
    }

    public void ShowCondenser()
    {
        Show(condenser_view.Owner, "Condenser");
        condenser_view.Init(Alchemist!);
    }

    public void ShowRarifier(List<CharacterInstance> inputs)
    {
        Show(rarifier_view.Owner, "Rarifier");
        rarifier_view.Init(Alchemist!, inputs);
    }

    private void Show(SceneObject page, string name)
    {
        heading.label.Text = name;
        // The list must name every page: one left out would stay visible behind the others, and a
        // page not in it would never be shown.
        foreach (var one in (SceneObject[])[entry_container, transformer_view.Owner, condenser_view.Owner, rarifier_view.Owner]) one.Active = one == page;
    }

    /// <summary>
    /// Polled, so a new level or a lost connection shows without any event.
    /// </summary>
    public void Frame(float dt)
    {
        if (Alchemist is not { } alchemist) return;
        external_offline_label.Active = !alchemist.IsOnline();
        transformer_button.SetOpen(alchemist.HasUnlockedTransformer());
        condenser_button.SetOpen(alchemist.HasUnlockedCondenser());
        rarifier_button.SetOpen(alchemist.HasUnlockedRarifier());
    }
}

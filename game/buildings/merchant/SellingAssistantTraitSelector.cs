/*
 * Makes one toggle for each active trait that can be learned and shows the chosen ones as small
 * icons on the main page. The toggles themselves hold the choice: Init fills them from the
 * profile, and the assistant reads them back to count and to save. Init is meant to run once,
 * since a second run would add all toggles again. ShowTraits swaps the two pages.
 */
using Engine;

namespace Vostle;

/// <summary>The assistant's page with all traits that a monster can learn, and those chosen of them on its main page.</summary>
public sealed class SellingAssistantTraitSelector : Component
{
    /// <summary>Seconds that the mouse rests on a trait before it is named.</summary>
    private const float hover_time = 0.5f;

    /// <summary>
    /// Empty until Init, then in the order of the page, which the preview and the saved list
    /// follow.
    /// </summary>
    private readonly List<SelectableAutoSellTraitIcon> trait_toggles = [];

    public Template selectable_trait_icon_fab;
    public Template trait_icon_fab;
    public SceneObject main_container;
    public SceneObject trait_container;
    public SceneObject trait_icon_preview_container;
    public SceneObject trait_icon_container;
    public SceneObject empty_label_icon_preview_label;
    public QVButton trait_browse_button;
    public QVButton trait_back_button;

    public bool IsOpen => trait_container.Active;

    public void Init()
    {
        var saved = VostleUtil.GetProfile().data.auto_sell_trait_whitelist;
        // The rarest come first. Equal rarities are ordered by the id's name, compared ordinally,
        // so the order does not depend on the player's language.
        var traits = TraitDefStore.GetAll().Values.Where(static trait => trait.type == TraitType.LEARNABLE && trait.is_active)
            .OrderByDescending(static trait => trait.rarity).ThenBy(static trait => trait.trait_id.ToString(), StringComparer.Ordinal);
        foreach (var trait in traits)
        {
            var toggle = Templates.Make<SelectableAutoSellTraitIcon>(selectable_trait_icon_fab, trait_icon_container);
            toggle.item_icon.Sprite = TraitHelpers.GetIcon(trait.trait_id);
            toggle.Init((int)trait.trait_id);
            // A trait that is missing in the saved list gets NONE. SetSelected sets the look
            // without the floating label that a press brings up.
            toggle.SetSelected(saved.Find(pref => pref.trait_id == trait.trait_id)?.type ?? AutoSellType.NONE);
            var tip = toggle.Get<Tooltipped>()!;
            tip.Init(TraitHelpers.GetLocalizedName(trait.trait_id), HorizontalAlignment.RIGHT, VerticalAlignment.MIDDLE, default);
            tip.SetMinHoverTime(hover_time);
            trait_toggles.Add(toggle);
        }
        trait_browse_button.OnClick += () => ShowTraits(true);
        trait_back_button.OnClick += () => ShowTraits(false);
        SyncPreview();
    }

    public void ShowTraits(bool is_shown)
    {
        (main_container.Active, trait_container.Active) = (!is_shown, is_shown);
        // The choice changes on the trait page only, so it is enough to rebuild the icons on the
        // way back.
        if (!is_shown) SyncPreview();
    }

    public IReadOnlyList<SelectableAutoSellTraitIcon> GetTraitToggles() => trait_toggles;

    /// <summary>
    /// Evaluated anew at each enumeration, so a result that is kept follows later presses.
    /// </summary>
    public IEnumerable<SelectableAutoSellTraitIcon> GetSelectedTraitToggles() => trait_toggles.Where(static toggle => toggle.IsSelected());

    /// <summary>The number of chosen traits, for the heading, which asks in every frame.</summary>
    public int CountSelected()
    {
        int num = 0;
        foreach (var toggle in trait_toggles)
            if (toggle.IsSelected()) num++;
        return num;
    }

    public void SyncPreview()
    {
        // Without this the icons of the last sync would stay beside the new ones.
        EngineUtil.DestroyAllChildren(trait_icon_preview_container);
        foreach (var toggle in GetSelectedTraitToggles())
            Templates.Make<SimpleTraitIcon>(trait_icon_fab, trait_icon_preview_container).Init((TraitID)toggle.value);
        empty_label_icon_preview_label.Active = CountSelected() == 0;
    }
}

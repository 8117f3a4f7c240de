using Engine;

namespace Vostle;

/// <summary>A page whose list follows its buttons. The buttons are made when the page is first opened.</summary>
public abstract class GuidePage : Component
{
    public Template page_button_fab;
    /// <summary>The row of the page's own tabs.</summary>
    public SceneObject page_buttons_container;

    protected void AddTabs(IEnumerable<string> labels, Action<int> show)
    {
        var tabs = page_buttons_container.Get<TabbedInterface>()!;
        foreach (string label in labels)
        {
            var button = Templates.Make(page_button_fab, page_buttons_container);
            button.GetInAll<Label>()!.Text = label;
            tabs.AddTab(button.Get<QVButton>()!);
        }
        FitTabs();
        tabs.on_change_tab += show;
        tabs.Init(0);
    }

    /// <summary>Makes tabs narrower that don't all fit: on accursed days there are five. They share what their words leave.</summary>
    private void FitTabs()
    {
        var texts = page_buttons_container.GetAllInChildren<Label>();
        float left = page_buttons_container.Get<Rectangle>()!.Width - texts.Sum(static text => text.PreferredSize.X + 1);
        foreach (var text in texts)
        {
            var tab = text.Owner.GetInParents<QVButton>()!.Get<Rectangle>()!;
            tab.Width = MathF.Min(tab.Width, MathF.Floor(text.PreferredSize.X + left / texts.Count));
        }
    }

    /// <summary>Fills the rarities into a text, in their own colours, and the room that each has for traits.</summary>
    protected static void FillIn(Label description)
    {
        foreach (var rarity in Enum.GetValues<CharacterRarity>().Where(static rarity => rarity >= 0))
        {
            var usual = CharacterDefStore.GetOfRarity(rarity).Values
                .First(static kind => kind.tribe != CharacterTribe.ACCURSED && !CharacterDataHelpers.IsDummy(kind.personality));
            description.Text = Texts.Fill(description.Text, new Dictionary<string, object>
            {
                ["colored_" + Skin.NameOf(rarity)] = $"<color=#{CharacterDataHelpers.ToHex(Tone.Of(rarity))}>{rarity}</color>",
                ["slots_" + Skin.NameOf(rarity)] = CharacterDataHelpers.GetDesiredNumSlots(usual, 0),
            });
        }
    }
}

/// <summary>The list of a page. It begins again at its top whenever another tab is chosen.</summary>
public abstract class GuideListing<T> : Component
{
    public Template list_item_fab;
    public SceneObject list_container;

    public void Init(IEnumerable<T> entries)
    {
        EngineUtil.DestroyAllChildren(list_container, immediate: true);
        list_container.Get<Rectangle>()!.Anchored = default;
        foreach (var entry in entries) Fill(Templates.Make(list_item_fab, list_container), entry);
    }

    protected abstract void Fill(SceneObject row, T entry);
}

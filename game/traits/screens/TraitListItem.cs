/*
 * Serves two kinds of row with one component: one to choose a trait, one to level it, depending on
 * which Init is called. Both go through InitCommon, which stores the trait, looks up its
 * definition and fills in the texts. After that, Frame keeps the two buttons in step with the
 * profile and the trait. The components in the public fields must be assigned before either Init.
 */
using Engine;

namespace Vostle;

/// <summary>The row of a trait with what it does. The trait can be levelled, learned or forgotten there.</summary>
public sealed partial class TraitListItem : Component, IFrame
{
    public WorkArea work_area;
    public TraitIcon trait_icon;
    public QVButton choose_button;
    public Label choose_button_text;
    public CurrencyView choose_button_price;
    /// <summary>The price with the word above it.</summary>
    public SceneObject choose_price_box;
    public Label level_label;
    public QVButton level_button;
    public Label name_text;
    public Label description;

    public TraitInstance? trait;
    public TraitDef trait_def;
    public CharacterInstance character;
    public bool is_ability;
    /// <summary>
    /// Stays 0 in rows for levelling, as their Init does not set it.
    /// </summary>
    public int price;

    /// <summary>Shows a trait to choose, for gems or for free.</summary>
    public void Init(TraitInstance trait, CharacterInstance character, Action<TraitInstance> on_choose, int price)
    {
        this.price = price;
        InitCommon(trait, character);
        level_button.Owner.Active = false;
        choose_button.Owner.Active = true;
        choose_button_text.Owner.Active = price <= 0;
        choose_price_box.Active = price > 0;
        if (price > 0) choose_button_price.Init(new FiatPrice(price, "gems", new LocalPriceFormatter()));
        // The face is looked up on the button's own object, so the button must carry a RaisedFace.
        choose_button.Get<RaisedFace>()!.Color = price > 0 ? ButtonColor.RED : ButtonColor.GREEN;
        choose_button.OnClick += () =>
        {
            // The gems are compared again at the press, because Interactable dates from the last
            // sync and the balance may have changed since. Nothing is deducted here: paying is
            // left to on_choose.
            if (VostleUtil.GetProfile().data.gems >= price) on_choose(trait);
        };
        SyncChooseButton();
    }

    /// <summary>Shows a trait to level.</summary>
    public void Init(TraitInstance trait, CharacterInstance character, PartyID party_id, Action? on_back)
    {
        InitCommon(trait, character);
        level_button.Owner.Active = !is_ability;
        // The level button is hidden for an ability, so it gets neither a trait nor a click
        // handler.
        if (is_ability) return;
        level_button.Get<TraitLevelButton>()!.Init(trait, character);
        level_button.OnClick += () => OnLevelButton(party_id, on_back);
    }

    private void InitCommon(TraitInstance trait, CharacterInstance character)
    {
        (this.trait, this.character, trait_def) = (trait, character, TraitDefStore.Get(trait.trait_id));
        trait_icon.Init(trait, null);
        // Either condition is enough: being the innate ability of this character's definition, or
        // being of type CORE. The same trait can thus be an ability on one monster and an ordinary
        // trait on another.
        is_ability = character.def.ability == trait.trait_id || trait_def.type == TraitType.CORE;
        Sync();
    }

    public void Sync()
    {
        // Sync is public and may be called before Init, when there is no trait to show yet.
        if (trait == null) return;
        if (!is_ability) level_label.Text = $"LVL {trait.level} {TraitDefHelpers.GetMetaString(trait_def)}";
        name_text.Text = TraitHelpers.GetLocalizedName(trait.trait_id);
        description.Text = TraitHelpers.GetLocalizedDescription(trait.trait_id, trait, character);
        SyncLevelButton();
    }

    public void Frame(float dt)
    {
        SyncChooseButton();
        SyncLevelButton();
    }

    private void SyncChooseButton()
    {
        // A free choice needs no gems, so at price 0 the button's state is left as it is. At a
        // price of 150, a balance of 150 is just enough.
        if (price > 0) choose_button.Interactable = VostleUtil.GetProfile().data.gems >= price;
    }

    private void SyncLevelButton()
    {
        // Runs on each frame, so it does nothing for abilities, for traits that are not LEARNABLE
        // and for a button that is not live, as in rows for choosing.
        if (trait != null && !is_ability && trait_def.type == TraitType.LEARNABLE && level_button.IsLive) level_button.Get<TraitLevelButton>()!.Sync();
    }
}

using Engine;

namespace Vostle;

/// <summary>The row of an empty trait slot. Its button leads to the monsters that can teach a trait.</summary>
public sealed class FillableEmptyTraitListItem : Component, IFrame
{
    /// <summary>Seconds between two searches of the bag for a monster that can teach something, which takes too long for every frame.</summary>
    private const float asks_every = 0.25f;

    private CharacterInstance? character;
    private bool has_donor;
    private float next_question;
    private PartyID party_id;
    private Action? on_back;

    public WorkArea work_area;
    public QVButton learn_button;
    public Label price_text;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Created()
    {
        learn_button.is_half_interactible = true;
        // The button only leads to a list, so nobody need wait before pressing it.
        learn_button.IsForGood = false;
        learn_button.OnClick += () =>
        {
            if (learn_button.Interactable) ChooseDonor();
            // When only gold is missing, the price on the button says so.
            else if (!has_donor) LockTracker.Tell("No spare monster\ncan teach a new trait", learn_button);
        };
    }

    public void Init(CharacterInstance character, PartyID party_id, Action? on_back)
    {
        (this.character, this.party_id, this.on_back, next_question) = (character, party_id, on_back, 0);
        Sync();
    }

    public void Frame(float dt)
    {
        next_question -= Clock.RealDt;
        Sync();
    }

    public void Sync()
    {
        if (character == null) return;
        if (next_question <= 0) (has_donor, next_question) = (Profile.data.character_inventory.Exists(IsDonor), asks_every);
        learn_button.Interactable = has_donor && CanAffordLearn();
        long price = character.GetNextLearnPrice();
        price_text.Owner.Parent!.Active = price > 0;
        if (price > 0) price_text.Text = NumberAbbreviator.Suffix(price, 3);
    }

    private bool IsDonor(CharacterInstance other) =>
        other != character && Profile.CanSpare(other) && character!.GetTraitsLearnableFrom(other).Count > 0;

    public bool CanAffordLearn() => Profile.data.gold >= character!.GetNextLearnPrice();

    /// <summary>Opens the list of monsters that can teach something. It replaces this screen.</summary>
    private void ChooseDonor()
    {
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.ENRICHING),
            new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
        ];
        work_area.GoToSingleCharacterSelectorScene(filters, [character!.id], ChooseTrait, on_back, false, "learn");
    }

    private void ChooseTrait(CharacterInstance donor) =>
        work_area.GoToTraitSelectorScene(character!.GetTraitsLearnableFrom(donor), donor, trait =>
        {
            Learn(donor, trait);
            work_area.GoToCharacterInfoScene(character, party_id, on_back!);
        }, ChooseDonor);

    /// <summary>Teaches the trait. An ordinary monster uses the donor up; a dummy pays gold, and the donor lives on without the trait.</summary>
    private void Learn(CharacterInstance donor, TraitInstance trait)
    {
        bool has_room = character!.traits.Count < CharacterDataHelpers.GetDesiredNumSlots(character.def, character.fusion_level);
        bool is_offered = character.GetTraitsLearnableFrom(donor).Contains(trait) && Profile.data.character_inventory.Contains(donor);
        if (!has_room || !is_offered || !CanAffordLearn()) return;
        long price = character.GetNextLearnPrice();
        if (price > 0) Profile.AddGold(-price, SourcesAndSinks.DUMMY_LEARN);
        Profile.LearnTrait(character.id, donor, trait, price <= 0);
    }
}

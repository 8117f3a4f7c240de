/*
 * Fills the scrolling body with an optional explanation or ability row, the trait rows and the
 * ACCURSED note, in an order set by sibling index. It also runs the forgetting of a trait: the
 * scene gets a copy of the traits and a price by rarity, and its callback pays, removes the trait
 * and reopens the page.
 */
using Engine;

namespace Vostle;

/// <summary>The scrolling part of the page: the monster's traits, and what is special about its kind.</summary>
public partial class CharacterInfo
{
    public SceneObject body_container;
    public Template core_list_item_fab;
    public Template dummy_explanation_fab;
    public Template lesser_dummy_explanation_fab;
    public Template accursed_explanation_fab;
    public TraitList trait_list;
    public TraitListItem? ability_item;

    /// <summary>
    /// Init calls this once for a page. The explanation rows are made at each call, while the
    /// ability row is kept and filled again.
    /// </summary>
    public void SyncTraits()
    {
        var def = character.def;
        if (character.IsDummy())
        {
            Templates.Make(dummy_explanation_fab, body_container).SiblingIndex = 0;
            if (CharacterDataHelpers.GetDesiredNumSlots(def, 1) == 0) Templates.Make(lesser_dummy_explanation_fab, body_container);
        }
        else if (character.ability is { } ability)
        {
            ability_item ??= Templates.Make<TraitListItem>(core_list_item_fab, body_container);
            ability_item.Owner.SiblingIndex = 0;
            ability_item.Init(ability, character, PartyID.NONE, null);
        }
        // With the ability row at 0 and the trait list at 1, index 2 puts this text below both.
        if (def.tribe == CharacterTribe.ACCURSED && character.fusion_level == 0) Templates.Make(accursed_explanation_fab, body_container).SiblingIndex = 2;
        trait_list.Init([.. character.traits], CharacterDataHelpers.GetDesiredNumSlots(def, character.fusion_level),
            new() { character = character, on_back = on_back, party_id = party_id });
    }

    public static int GetUnlearnPriceForRarity(CharacterRarity rarity) => rarity switch
    {
        CharacterRarity.COMMON => 10,
        CharacterRarity.RARE => 25,
        CharacterRarity.EPIC => 50,
        CharacterRarity.LEGENDARY => 100,
        CharacterRarity.MASTER => 150,
        _ => 0,
    };

    private void ChooseTraitToForget()
    {
        int price = GetUnlearnPriceForRarity(character.def.rarity);
        work_area.GoToTraitUnlearnScene([.. character.traits], character, trait =>
        {
            // Gems and trait are checked when the choice arrives, not when the scene opens. A RARE
            // monster costs 25, so with 24 gems nothing is taken and the page just reopens.
            if (Profile.data.gems >= price && character.traits.Contains(trait))
            {
                Profile.AddGems(-price, SourcesAndSinks.UNLEARN);
                character.UnlearnTrait(trait);
                Profile.SaveLocal();
            }
            Reopen();
        }, Reopen, price);
    }
}

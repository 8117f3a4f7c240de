using Engine;

namespace Vostle;

/// <summary>The closed capsule on the cards of epic and rarer monsters, and of all that come from capsule machines.</summary>
public sealed partial class RerollableDropItem
{
    public QVIAPCatalogHost? catalog;
    public ClosedCapsule capsule;
    /// <summary>Stands in place of the name until the capsule is open.</summary>
    public Label question;

    /// <summary>Shown once the capsule is open.</summary>
    private SceneObject[] Secrets => [drop_text.Owner, drop_icon.Owner, trait_list.Owner, trait_list.core_container.Owner];

    private bool IsWrapped(CharacterRarity rarity) => og_source == CharacterSourcesAndSinks.GACHA || rarity >= CharacterRarity.EPIC;

    private void Wrap()
    {
        foreach (var secret in Secrets) secret.Active = false;
        question.Owner.Active = true;
        reroll_button_container.Active = keep_button.Interactable = false;
        panel.Height = height_without_offer;
        Pop(panel.Owner, 0.7f);
        capsule.Shut(GetPromise(), synced_character.def.rarity, Climb, Unwrap);
    }

    /// <summary>The lowest rarity that the monster's box could have given.</summary>
    private CharacterRarity GetPromise() =>
        catalog?.GetProductsByCategory(VostleProductCategory.creature_boxes).OfType<CreatureBoxProduct>()
            .FirstOrDefault(box => box.last_pulled == synced_character)?.GetPromise() ?? CharacterRarity.COMMON;

    private void Climb(CharacterRarity rarity)
    {
        Dress(rarity);
        burst.Fire(Tone.Of(rarity), 6);
        // Only its own colour flashes: several in a second would hurt the eyes.
        flash.Color = Tone.Of(rarity) with { A = rarity == synced_character.def.rarity ? 0.7f : 0 };
        flash.Fade(0, 0.2f).Real();
    }

    private void Unwrap()
    {
        foreach (var secret in Secrets) secret.Active = true;
        question.Owner.Active = false;
        activation_start_pos = Input.Pointer;
        Resync();
        Present(synced_character.def.rarity, 1.1f);
        keep_button.Interactable = activation_ttl <= 0;
    }
}

using Engine;

namespace Vostle;

/// <summary>Whoever is rare, or has come out of a machine, still sits in a capsule when the card comes.</summary>
public sealed partial class RerollableDropItem
{
    public ClosedCapsule capsule;
    /// <summary>Stands in place of the name until the capsule is open.</summary>
    public Label question;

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

    /// <summary>The worst that the monster's box could have given.</summary>
    private CharacterRarity GetPromise() =>
        VostleUtil.GetCatalogHost()?.GetProductsByCategory(VostleProductCategory.creature_boxes).OfType<CreatureBoxProduct>()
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

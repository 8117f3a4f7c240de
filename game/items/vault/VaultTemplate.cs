/*
 * Registers the builder of the vault screen, which makes the list, title, buttons and empty
 * notice, and hands the parts to a Vault component.
 */
using Engine;

namespace Vostle;

[Content]
public static class VaultTemplate
{
    public static void Register() => Templates.Register("vault_scene", Build);

    private static SceneObject Build()
    {
        var (view, grid) = InventoryTemplate.List(15);
        view.Content!.Add(Text.Title("Vault").At(12, 3, 200, 10, "title"));
        var (back_button, sort_button) = (InventoryTemplate.BackButton(), InventoryTemplate.SortButton());
        var empty_indicator = InventoryTemplate.Nobody("The vault is empty. A monster's own page\nhas the button that puts it here.");
        // The component and the tree share the same objects, so what Vault changes is what is
        // shown. The grid stays unfilled until Vault.Init runs.
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new Vault
            {
                back_button = back_button, sort_button = sort_button, empty_indicator = empty_indicator, grid = grid,
                inventory_item_fab = Templates.Get("inventory_item"),
            },
            view.Owner, empty_indicator, back_button.Owner, sort_button.At(36, 366, 66, 23),
        };
    }
}

/*
 * Opens the merchant's assistant in several states to look at: some traits, none, very many,
 * already switched on, and with the trait page open. Each bench prepares the profile first and
 * opens the building afterwards, because the assistant and its selector read the profile in their
 * Init.
 */
using Engine;

namespace Vostle;

/// <summary>The merchant's assistant with some traits that save a monster.</summary>
public abstract class SellingAssistantScene : MachineBench
{
    protected static SellingAssistant Assistant => Objects.Find<SellingAssistant>()!;

    protected void Open(int num_traits, Action? then = null)
    {
        // Take gives fewer when there are not enough, so asking for 200 simply means as many as
        // exist up to that number.
        var traits = TraitDefStore.GetAll().Values.Where(static trait => trait.type == TraitType.LEARNABLE && trait.is_active).Take(num_traits);
        // The two kinds alternate: five traits give three with ANY (0, 2, 4) and two with
        // LEARNABLE (1, 3).
        VostleUtil.GetProfile().data.auto_sell_trait_whitelist =
            [.. traits.Select(static (trait, i) => new AutoSellPref(trait.trait_id, i % 2 == 0 ? AutoSellType.ANY : AutoSellType.LEARNABLE))];
        Open(BuildingID.MERCHANT, 5, () =>
        {
            // The press runs the assistant's Toggle, so the sheet is already open when the further
            // steps begin.
            Assistant.entrypoint_button.Press();
            then?.Invoke();
        });
    }
}

public sealed class SellingAssistantBench : SellingAssistantScene
{
    public override void Open() => Open(5);
}

public sealed class SellingAssistantNewBench : SellingAssistantScene
{
    public override void Open()
    {
        Open(0);
        Check("the scales on the card are grey", static () => Assistant.entrypoint_icon.Get<Image>()!.Sprite == Assistant.entrypoint_off_spr);
    }
}

/// <summary>More than the row can show, and the longest name of a rarity.</summary>
public sealed class SellingAssistantFullBench : SellingAssistantScene
{
    public override void Open() => Open(200, static () =>
    {
        Assistant.rarity_toggle.Press();
        Assistant.rarity_toggle.Press();
    });
}

/// <summary>What holds now can be read, but not changed.</summary>
public sealed class SellingAssistantOnBench : SellingAssistantScene
{
    public override void Open()
    {
        // Must be set before opening, as Init shows the lock according to it.
        VostleUtil.GetProfile().data.auto_sell_enabled = true;
        Open(5);
    }
}

public sealed class SellingAssistantTraitsBench : SellingAssistantScene
{
    public override void Open()
    {
        Open(5, static () => Assistant.trait_selector.trait_browse_button.Press());
        // The toggles are sorted by rarity but the saved traits are taken in the store's order, so
        // this one need not be among the five.
        Step("choose another", static () => Assistant.trait_selector.GetTraitToggles()[0].Get<QVButton>()!.Press());
    }
}

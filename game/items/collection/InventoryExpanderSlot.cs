using Engine;

namespace Vostle;

/// <summary>Sells more room in the bag for gems.</summary>
public sealed class InventoryExpanderSlot : Component, IFrame
{
    private Action? on_buy;

    public QVButton upgrade_button;
    public CurrencyView price_view;
    public Label num_slots_label;

    protected override void Created() => upgrade_button.OnClick += Buy;

    public void Init(int next_level, Action? on_buy)
    {
        this.on_buy = on_buy;
        // The next level is dearer, and the pool may hand out this very slot for it.
        upgrade_button.Meaning = $"bag level {next_level}";
        price_view.text.Text = InventoryExpanderHelpers.GetPrice(next_level).ToString();
        num_slots_label.Text = $"+{InventoryExpanderHelpers.GetExtraSlotsForLevel(next_level)} slots";
        Frame(0);
    }

    public void Frame(float dt) => upgrade_button.Interactable = VostleUtil.GetProfile().CanAffordNextInventoryExpanderLevel();

    private void Buy()
    {
        VostleUtil.GetProfile().BuyNextInventoryExpanderLevel();
        on_buy.Raise();
    }
}

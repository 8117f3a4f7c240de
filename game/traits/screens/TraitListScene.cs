using Engine;

namespace Vostle;

/// <summary>Lets the player choose one of a monster's traits: to learn it, or to forget it for gems.</summary>
public sealed class TraitListScene : Component, IFrame
{
    /// <summary>The part of the single prices that is paid for forgetting all traits at once.</summary>
    private const float bulk_share = 0.75f;

    private bool is_done;

    public Label title;
    public QVButton back_button;
    public TraitList trait_list;
    /// <summary>The button that forgets all traits at once.</summary>
    public QVButton bulk_unlearn_button;
    public Label bulk_unlearn_price_text;
    public long bulk_unlearn_price;

    public void Init(List<TraitInstance> traits, CharacterInstance character, Action<TraitInstance> on_choose, Action? on_back, int price)
    {
        title.Text = price > 0 ? "Forget which trait?" : "Learn which trait?";
        trait_list.Init(traits, -1, new() { on_choose = trait => Once(() => on_choose(trait)), character = character, price = price });
        bool has_bulk = price >= 1 && traits.Count >= 2;
        bulk_unlearn_button.Owner.Active = has_bulk;
        if (has_bulk)
        {
            bulk_unlearn_price = (long)MathF.Ceiling(price * (float)traits.Count * bulk_share);
            bulk_unlearn_price_text.Text = $"{bulk_unlearn_price}";
            bulk_unlearn_button.OnClick = () =>
            {
                if (CanAffordBulkUnlearn()) Once(() => UnlearnAll([.. traits], character, on_back));
            };
        }
        back_button.OnClick += () => Once(() => on_back.Raise());
        Sync();
    }

    /// <summary>Two fingers may press at the same moment, and only one press is paid.</summary>
    private void Once(Action action)
    {
        if (is_done) return;
        is_done = true;
        action();
    }

    private void UnlearnAll(List<TraitInstance> traits, CharacterInstance character, Action? on_back)
    {
        VostleUtil.GetProfile().AddGems(-bulk_unlearn_price, SourcesAndSinks.UNLEARN);
        foreach (var trait in traits) character.UnlearnTrait(trait);
        VostleUtil.GetProfile().SaveLocal();
        on_back.Raise();
    }

    public bool CanAffordBulkUnlearn() => VostleUtil.GetProfile().data.gems >= bulk_unlearn_price;

    public void Sync()
    {
        if (bulk_unlearn_price > 0) bulk_unlearn_button.Interactable = CanAffordBulkUnlearn();
    }

    public void Frame(float dt) => Sync();
}

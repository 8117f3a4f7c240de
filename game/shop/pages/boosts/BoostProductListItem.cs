/*
 * Shows one booster product with its price button, and over it a list of levels that can be
 * opened. Init fills the row and, if the product has details, ShowLevels splits them into one
 * label a level and connects the two buttons. OpenDetails and CloseDetails then fade the row and
 * the list against each other.
 */
using Engine;

namespace Vostle;

/// <summary>One booster at its next level. The info button shows what each level gives.</summary>
public sealed class BoostProductListItem : Component
{
    private const float fade_time = 0.25f;
    /// <summary>The opacity of the row behind the list of its levels.</summary>
    private const float pale = 0.5f;

    public Template level_detail_fab;
    /// <summary>
    /// Has to be set before Init, which passes its value of that moment to the shop button;
    /// BoostsPage makes a new row from it.
    /// </summary>
    public Action<bool>? on_buy;
    public Group main_container;
    public Group details_container;
    public Image stage;
    public Label title;
    public Label description;
    /// <summary>Says how many gems come with it.</summary>
    public Label gems_text;
    public ShopButton shop_button;
    public QVButton details_button;
    public Image icon;
    public SceneObject level_detail_list_container;
    public QVButton cancel_details_button;
    public BoosterProduct? product;

    public void Init(BoosterProduct product, Blocker? blocker)
    {
        this.product = product;
        (title.Text, description.Text) = (product.GetMetadata("title"), product.GetMetadata("description"));
        gems_text.Text = product.gems > 0 ? $"+ {product.gems} gems" : "";
        stage.Sprite = Skin.Sprite("deal_stage_" + product switch { AutoTapperProduct => "blue", GoldBoosterProduct => "gold", _ => "green" });
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        // Without details the two buttons get no handler here, so the list stays shut.
        if (product.GetMetadata("details") is { Length: > 0 } details) ShowLevels(details);
        shop_button.Init(product, on_buy, null, blocker);
    }

    private void ShowLevels(string details)
    {
        EngineUtil.DestroyAllChildren(level_detail_list_container);
        int level = 0;
        // Trimming each line first makes a line of spaces, or one with a carriage return, truly
        // empty. Only then does the split at blank lines find every gap: "a", " ", "b" gives two
        // levels, not one.
        string[] lines = details.Split('\n', StringSplitOptions.TrimEntries);
        foreach (string piece in string.Join('\n', lines).Split("\n\n", StringSplitOptions.RemoveEmptyEntries))
        {
            var text = Templates.Make(level_detail_fab, level_detail_list_container).Get<Label>()!;
            text.Text = piece.Trim();
            // The count goes up before it is compared, so the first piece is level 1. A product of
            // level 2 brightens the second piece; level 0 brightens none.
            text.Color = ++level == product!.level ? Tone.Bright : Tone.Main;
        }
        // Assigned and not added, so that another Init doesn't make one press run the handler
        // twice.
        details_button.OnClick = OpenDetails;
        cancel_details_button.OnClick = CloseDetails;
    }

    private void OpenDetails()
    {
        // A press during a running fade is dropped, so opening and closing can't work against each
        // other.
        if (Tweens.IsAnimating(main_container)) return;
        main_container.Fade(pale, fade_time).Real();
        details_container.Owner.Active = true;
        details_container.Fade(1, fade_time).From(0).Real();
    }

    private void CloseDetails()
    {
        if (Tweens.IsAnimating(main_container)) return;
        main_container.Fade(1, fade_time).Real();
        // The list is turned off only when its fade is over; done at once, it would vanish without
        // one.
        details_container.Fade(0, fade_time).Real().OnComplete(() => details_container.Owner.Active = false);
    }
}

using Engine;

namespace Vostle;

/// <summary>Sells a monster: the first press shows the price for some seconds, and a second one counts.</summary>
public sealed class SellButton : Component, IFrame
{
    private const float default_preview_ttl = 3, dims = 139 / 255f;

    private float preview_ttl;
    private CharacterInstance? character;
    private Action? on_sell;
    private OverlayHighlighter? overlay_highlighter;

    public Template overlay_highlighter_fab;
    public Label label;
    public Label price;

    protected override void Created() => Get<QVButton>()!.OnClick += OnClick;

    public void Init(CharacterInstance character, Action? on_sell)
    {
        (this.character, this.on_sell) = (character, on_sell);
        EndPreview();
        Sync(character);
    }

    public void Frame(float dt)
    {
        if (character == null) return;
        if (preview_ttl > 0 && (preview_ttl -= Clock.RealDt) <= 0) EndPreview();
        Sync(character);
    }

    protected override void TurnedOff() => EndPreview();

    private void Sync(CharacterInstance character)
    {
        price.Text = NumberAbbreviator.Suffix(character.GetSellPrice(), 3);
        Get<QVButton>()!.Interactable = !character.is_locked;
    }

    private void OnClick()
    {
        if (character is not { is_locked: false }) return;
        if (preview_ttl <= 0)
        {
            preview_ttl = default_preview_ttl;
            ShowPrice(true);
            overlay_highlighter = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
            overlay_highlighter.Init(Get<Rectangle>()!, dims, EndPreview);
            return;
        }
        EndPreview();
        VostleUtil.GetProfile().SellCharacter(character.id);
        on_sell.Raise();
    }

    private void EndPreview()
    {
        preview_ttl = 0;
        ShowPrice(false);
        overlay_highlighter.OrNone()?.PrettyDestroy();
        overlay_highlighter = null;
    }

    private void ShowPrice(bool is_shown) => (label.Owner.Active, price.Owner.Parent!.Active) = (!is_shown, is_shown);
}

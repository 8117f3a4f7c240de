using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A trait that can spare a monster from the auto-scrapper: whoever has it, or only who has learned it.</summary>
public sealed class SelectableAutoSellTraitIcon : Component
{
    /// <summary>Where the label appears, from the trait's middle: beside it stands the tooltip with its name.</summary>
    private static readonly Vector2 above = new(0, 38);

    private static readonly Rgba unselected = new(122 / 255f, 122 / 255f, 122 / 255f, 1);

    private SceneObject? last_floaty_label;

    public FloatyTextSpawner? spawner;
    public Sprite learnable_indicator_spr;
    public Sprite both_indicator_spr;
    public Image selection_indicator;
    public Image item_icon;
    public Image back;
    /// <summary>The trait.</summary>
    public int value;
    public AutoSellType type = AutoSellType.NONE;

    protected override void Created() => Get<QVButton>()!.OnClick += Cycle;

    public void Init(int item_id) => value = item_id;

    public bool IsSelected() => type != AutoSellType.NONE;

    public void SetSelected(AutoSellType type)
    {
        this.type = type;
        selection_indicator.Owner.Active = IsSelected();
        selection_indicator.Sprite = type == AutoSellType.ANY ? both_indicator_spr : learnable_indicator_spr;
        item_icon.Color = IsSelected() ? Rgba.White : unselected;
        back.Sprite = Skin.Sprite(IsSelected() ? "row_done" : "hollow");
    }

    private void Cycle()
    {
        if (last_floaty_label.Exists()) Destroy(last_floaty_label);
        var (next, says) = type switch
        {
            AutoSellType.ANY => (AutoSellType.LEARNABLE, "LEARNABLE\nONLY"),
            AutoSellType.LEARNABLE => (AutoSellType.NONE, ""),
            _ => (AutoSellType.ANY, "CORE\nOR\nLEARNABLE"),
        };
        if (says != "") last_floaty_label = spawner?.SpawnUI(says, Get<Rectangle>()!, above);
        SetSelected(next);
    }
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A bundle: what is in it stands on a stage.</summary>
public abstract class DealListItem<T> : Component, IFrame where T : BaseProduct
{
    private Countdown? countdown;

    public QVIAPCatalogHost catalog;
    public Template creature_icon_fab;
    public Template thing_fab;
    public Image stage;
    public SceneObject shelf;
    public Label title;
    public Label description;
    public Label time_remaining_text;
    public ShopButton shop_button;
    public T? product;

    /// <summary>The colour of its stage.</summary>
    protected abstract string Color { get; }

    /// <summary>The product whose sale ends; none while there is no end.</summary>
    protected virtual string? TimedId => null;

    protected virtual string LargestUnit => "days";

    public void Init(T product, Blocker? blocker)
    {
        this.product = product;
        stage.Sprite = Skin.Sprite("deal_stage_" + Color);
        title.Text = product.GetMetadata("title");
        Fill(product);
        description.Text = Describe(product);
        // On a narrow screen the words need more lines.
        Get<Rectangle>()!.Height += MathF.Max(0, description.PreferredSize.Y - description.Get<Rectangle>()!.Height);
        time_remaining_text.Owner.Active = TimedId != null;
        if (TimedId != null) countdown = new(time_remaining_text, Describe);
        // An offer with an end may just have run out, which doesn't mean that the player owns it.
        shop_button.unavailable_means_owned = TimedId == null;
        shop_button.Init(product, is_bought => shop_button.unavailable_means_owned |= is_bought, null, blocker);
    }

    protected abstract void Fill(T product);

    protected virtual string Describe(T product) => product.GetMetadata("description");

    protected void AddMonsters(IEnumerable<CharacterPersonality> kinds, bool show_trait)
    {
        // Traits hang at the monsters' left.
        if (show_trait) shelf.Get<Rectangle>()!.EdgeMin += new Vector2(7, 0);
        foreach (var kind in kinds) ShopKit.AddPortrait(creature_icon_fab, shelf, kind, show_trait);
    }

    protected void AddThing(Sprite? picture) => Templates.Make(thing_fab, shelf).Child("picture")!.Get<Image>()!.Sprite = picture;

    public void Frame(float dt)
    {
        if (product == null || countdown == null) return;
        var left = catalog.GetTimeUntilProductExpires(TimedId!);
        if (left < TimeSpan.MaxValue) countdown.Show(left);
    }

    private string Describe(TimeSpan left) =>
        left <= TimeSpan.Zero ? "Expired"
        : left < TimeSpan.FromDays(1) ? TimespanHelpers.ToClock(left) + " left"
        : EventTexts.DescribeTimeLeft(left, LargestUnit);
}

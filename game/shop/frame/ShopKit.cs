using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>What all pages of the shop are made of. Its canvas is 180 to 216 wide, so everything keeps to the edges of its entry.</summary>
internal static class ShopKit
{
    /// <summary>Seconds in which a page fades in after a change of tabs.</summary>
    public const float fade_time = 0.35f;

    /// <summary>Layout units: where a list begins, how much of it the awning covers, and the margin at both sides.</summary>
    private const int under_awning = 20, below_awning = 11, side = 2;

    /// <summary>A place as wide as its list, inset by these edges.</summary>
    public static Rectangle Across(float height, float left = 0, float top = 0, float right = 0) =>
        new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0, 1), Anchored = new(left, -top), SizeOffset = new(-left - right, height) };

    /// <summary>Puts a part, as large as its picture, into the middle of a band across its card.</summary>
    public static SceneObject InBand(this Component part, float top, float height, string name) =>
        new(name) { new Rectangle { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Anchored = new(0, -top - height / 2), Fit = Fit.Both }, part };

    /// <summary>A place as wide as its list and as high as what stands in it.</summary>
    public static Rectangle Around() => new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0, 1), Fit = Fit.Height };

    /// <summary>The page behind a tab. It scrolls, with its upper end under the awning.</summary>
    public static SceneObject Page(string name, Component page, params ReadOnlySpan<SceneObject> parts)
    {
        var list = Lists.Make(new Column { Spacing = 1, Insets = new(side, below_awning, side, 2) });
        foreach (var part in parts) list.Content!.Add(part);
        return new(name, active: false) { Rectangle.Fill(), new Group(), page, list.Fill(4, under_awning, 4, 1) };
    }

    /// <summary>The heading of a list, with a note at its right end.</summary>
    public static SceneObject Heading(string words, Label? note = null) => new("heading")
    {
        Across(12), Text.Title(words, color: Tone.Bright).At(2, 1, 120, 9, "words"), note?.From(1, 1, -2, -1, 90, 9, "note"),
    };

    /// <summary>An empty list that a page fills, with so many entries in a row.</summary>
    public static SceneObject Entries(string name, int columns = 1, int gap = 1) =>
        new(name) { Around(), columns == 1 ? new Column { Spacing = gap } : new Shares { columns = columns, Gaps = new(gap) } };

    public static SceneObject Section(string name, SceneObject heading, SceneObject entries) => new(name) { Around(), new Column(), heading, entries };

    /// <summary>A cream label with red letters for discounts and extras, 14 high and as wide as its words. Nothing else in the shop is cream.</summary>
    public static Label Sticker(string words = "")
    {
        var label = new Label { Text = words, Size = Text.Normal, Color = Tone.Sale };
        _ = new SceneObject("sticker")
        {
            new Rectangle { SizeOffset = new(0, 14), Fit = Fit.Width }, Skin.Sticker(), new Row { Insets = new(4, 3, 4, 2) }, label.Free("words"),
        };
        return label;
    }

    /// <summary>A button that buys a product and shows its price.</summary>
    /// <param name="owned">Stands in place of the price once the product is sold out.</param>
    /// <param name="before">Stands before the price.</param>
    public static ShopButton Price(ButtonColor color = ButtonColor.GREEN, string owned = "", params ReadOnlySpan<Piece> before)
    {
        var (view, owned_text) = (Prices.View(), owned == "" ? null : Text.Ringed(owned));
        var line = Line.Of([.. before, view]);
        line.Spacing = 3;
        if (owned_text != null) line.Owner.Add(owned_text.Free("owned_text").Hidden());
        var button = Pay(color, view, line);
        var shop_button = new ShopButton { currency_view = view, owned_text = owned_text, unavailable_means_owned = owned_text != null };
        button.Owner.Add(shop_button);
        button.Owner.Add(new TappedTip());
        return shop_button;
    }

    /// <summary>A button that takes gems and tickets at once, and asks before it takes hours.</summary>
    /// <param name="content">What it shows, with the price in it. Without it, there is nothing but the price.</param>
    public static ConfirmedButton Pay(ButtonColor color, CurrencyView price, LayoutGroup? content = null)
    {
        price.question = Text.Ringed();
        var button = Buttons.Asking(color, content ?? (Piece)price, Line.Titled("SPEND", price.question));
        button.must_ask = () => price.IsInHours;
        return button;
    }

    /// <summary>Adds the portrait of a monster that is part of an offer.</summary>
    public static void AddPortrait(Template fab, SceneObject shelf, CharacterPersonality kind, bool show_trait)
    {
        var portrait = Templates.Make<CharacterPortrait>(fab, shelf);
        portrait.Init(kind, show_trait, fusion_level: 0);
        portrait.SetTraitOutlineColor(Rgba.Bytes(48, 45, 64));
    }

    /// <summary>The time until goods change, which only the network's clock knows.</summary>
    public static string DescribeReset(TimeSpan left) => left == TimeSpan.MaxValue ? "(OFFLINE)" : TimespanHelpers.HumanizeFuture(left);

    /// <summary>A frame that lies unseen over a list until it flashes, to lead the eye there.</summary>
    public static SceneObject Highlighter(out Image highlighter)
    {
        highlighter = new() { Sprite = Skin.Sprite("highlight"), Color = Rgba.Clear, TakesTouches = false };
        var place = Rectangle.Fill();
        place.InLayout = false;
        return new("highlighter") { place, highlighter };
    }

    public static bool Flash(this Image highlighter, Group? page = null)
    {
        if (Tweens.IsAnimating(highlighter)) return false;
        highlighter.Color = Rgba.Clear;
        highlighter.Tint(Rgba.White, 0.5f).Ease(EaseKind.Flash, 4).Delay(page?.Alpha < 1 ? fade_time : 0).Real();
        return true;
    }
}

using Engine;

namespace Vostle;

/// <summary>
/// Lists that scroll. Their entries go into <see cref="ScrollView.Content"/>, which lays them out and grows with them.
/// While a list goes on, its cut edge is covered by a sill with an arrow.
/// </summary>
public static class Lists
{
    private const int sill_height = 10;

    /// <summary>Entries one below the other, each as wide as it is made.</summary>
    public static ScrollView Down(float spacing = 3) => Make(new Column { Spacing = spacing, Align = Align.Top });

    /// <summary>Tiles, as many side by side as fit.</summary>
    public static ScrollView Tiles(float across = 2, float down = 2) => Make(new Grid { Gaps = new(across, down) });

    /// <summary>Entries side by side.</summary>
    public static ScrollView Right(float spacing = 4)
    {
        var content = new SceneObject("container")
        {
            new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(0, 1), Pivot = new(0, 0.5f), Fit = Fit.Width }, new Row { Spacing = spacing },
        };
        var view = new ScrollView { Content = content, Horizontal = true, Vertical = false };
        _ = new SceneObject { view, content };
        return view;
    }

    public static ScrollView Make(LayoutGroup layout)
    {
        var place = new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(0.5f, 1), Fit = Fit.Height };
        var content = new SceneObject("container") { place, layout };
        var view = new ScrollView { Content = content };
        var arrow = Icon.Of("scroll_arrow");
        var sill = Skin.Of("sill");
        _ = new SceneObject
        {
            view, content,
            new SceneObject("sill")
            {
                new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(1, 0), Pivot = new(0.5f, 0), SizeOffset = new(0, sill_height) },
                sill, new FadesWith { other = arrow, is_cover = true },
            },
            new SceneObject("scroll_arrow")
            {
                new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Anchored = new(0, 1), Fit = Fit.Both },
                arrow, new ScrollArrow { scrollable_container = place },
                new SceneObject("light") { Rectangle.Fill(), Icon.Of("scroll_arrow"), new FadesWith { other = arrow } },
            },
        };
        return view;
    }
}

/// <summary>Fades the picture beside it in and out with another one, which never shows more than about a third of its light.</summary>
public sealed class FadesWith : Component, ILate
{
    public Image other;
    /// <summary>Whether it hides what lies below, which then can't be pressed.</summary>
    public bool is_cover;

    public void Late(float dt)
    {
        var image = Get<Image>()!;
        image.Color = image.Color with { A = MathF.Min(1, other.Color.A * 3) };
        image.TakesTouches = is_cover && image.Color.A > 0.5f;
    }
}

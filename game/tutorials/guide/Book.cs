/*
 * Builds the scene tree of a full-screen book from ready-made pages. Make derives one tab button
 * from each page and gives both lists to a TabbedInterface, so a tab and its page share an index.
 * Page wraps content into something Make accepts, Chapters fills such a page from numbered texts,
 * and Entry lays out a single row for Chapters and for the row templates of the guide. The
 * PlayersGuideOverlay placed in the tree holds the exit button and the tabs, and its Init must run
 * before the exit button closes the book.
 */
using Engine;

namespace Vostle;

/// <summary>A book with tabbed pages over the whole screen. The higher the screen, the more one reads at once.</summary>
internal static class Book
{
    /// <summary>
    /// Four tabs take 4 * 58 + 3 * 2 = 238 of the 246 units in the tab row; a fifth would need 298.
    /// </summary>
    private const int tab_width = 58;

    public const int width = 252;

    /// <summary>Each page has a tab with its name.</summary>
    public static SceneObject Make(string title, params List<SceneObject> pages)
    {
        var exit = Buttons.Stop(Icon.Close);
        exit.Owner.Add(new AndroidBackButton());
        // The page's object name doubles as the label of its tab, so renaming a page changes what
        // the player reads.
        List<QVButton> tabs = [.. pages.Select(static page => Buttons.Tab(page.Name))];
        var tabbed = new TabbedInterface { tabs = tabs, pages = pages };
        return new("")
        {
            Rectangle.Fill(), new Image { Color = Tone.Outline, TakesTouches = true },
            new PlayersGuideOverlay { exit_button = exit, tabbed_interface = tabbed },
            new SceneObject("book")
            {
                new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 1), SizeOffset = new(PlayInterface.width, 0) }, Skin.Planks(),
                Inset(Plates.Panel().With(Ribbon.Heading(title).From(0.5f, 1, 0, 7, 108, 17)), 1, 9, 1, 1),
                new SceneObject("tab_row") { Rectangle.At(8, 25, 254, 18), Skin.Fill(Tone.Sunk) },
                new SceneObject("tabs") { Rectangle.At(12, 26, 246, 17), tabbed, new Row { Spacing = 2 }, tabs.Select(static tab => tab.Sized(tab_width, 17)) },
                new SceneObject("pages") { Rectangle.Fill(9, 43, 9, 9), pages },
                exit.From(1, 1, -2, -4, 19, 19, "exit_button"),
            },
        };
    }

    private static SceneObject Inset(SceneObject x, float left, float top, float right, float bottom)
    {
        x.Add(Rectangle.Fill(left, top, right, bottom));
        return x;
    }

    /// <summary>
    /// The content component sits on the page object itself, beside its Group; null suits a page
    /// without behaviour of its own.
    /// </summary>
    public static SceneObject Page(string name, Component? content, params ReadOnlySpan<SceneObject> parts)
    {
        var page = new SceneObject(name) { Rectangle.Fill(), new Group() };
        if (content != null) page.Add(content);
        return page.With(parts);
    }

    /// <summary>A page of all texts that are called like the term, from 0 on, each with its title.</summary>
    public static SceneObject Chapters(string name, string term, params ReadOnlySpan<(string, object)> values)
    {
        var list = Lists.Down(2);
        // Counting stops at the first number whose title is null or empty, so a gap in the
        // numbering hides the chapters after it.
        for (int i = 0; Texts.Get($"{term}_{i}_TITLE") is { Length: > 0 } title; i++)
            list.Content!.Add(Entry(8, 0, Text.Title(title, color: Tone.Bright), Text.Lines(Texts.Get($"{term}_{i}_DESCRIPTION", values))));
        return Page(name, null, list.Fill(top: 3, name: "list"));
    }

    /// <summary>
    /// The text gets what the left margin and 6 units on the right leave: with left = 25, that is
    /// 252 - 25 - 6 = 221.
    /// </summary>
    public static SceneObject Entry(float left, float least_height, Label title, Label text)
    {
        var row = TextRow.Make(Skin.Row(), width, left, 6, least_height, title.Free("title"), TextRow.Lines(text, width - left - 6, "description"));
        row.Get<TextRow>()!.Gaps = new(0, 4);
        return row;
    }
}

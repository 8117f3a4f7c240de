/*
 * Tests what the back key does when dialogs, open lists and back buttons lie over one another.
 * Open and AddBackButton put them on the canvas, where a later one counts as newer. Each writes
 * its name into a shared log when it closes or is pressed, so the log shows both who answered and
 * in which order.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class BackKeyTests : UiFixture
{
    private readonly List<string> heard = [];

    private Dialog Open(string name, bool close_on_back = true)
    {
        var dialog = new Dialog { content = new(), close_on_back = close_on_back };
        dialog.OnClose += () => heard.Add(name);
        canvas.Add(new SceneObject(name) { Rectangle.Fill(), new Image { TakesTouches = true }, dialog, new SceneObject("panel") { dialog.content } });
        // One frame passes before the dialog is opened, and half a second after it for the opening
        // to finish.
        host.Frame();
        dialog.Open();
        host.Run(0.5f);
        return dialog;
    }

    /// <summary>
    /// Callers space the buttons by x so that they do not overlap; the order of the calls decides
    /// which is newest.
    /// </summary>
    private Button AddBackButton(string name, float x)
    {
        var button = new Button { OnClick = () => heard.Add(name) };
        Templates.Place(new SceneObject(name) { Rectangle.At(x, 100, 30, 20), new Image(), button, new AndroidBackButton() }, canvas);
        host.Frame();
        return button;
    }

    [Fact]
    public void Only_the_newest_dialog_closes_and_what_it_covered_comes_later()
    {
        AddBackButton("back", 10);
        Open("first");
        Open("second");
        // The log is never cleared, so each press has to add exactly one name.
        foreach (string expected in (string[])["second", "second first", "second first back"])
        {
            Press(Key.Escape);
            host.Run(0.5f);
            Assert.Equal(expected, string.Join(' ', heard));
        }
    }

    [Fact]
    public void Nothing_on_a_closing_dialog_can_be_pressed()
    {
        var group = new Group();
        var (dialog, panel) = (Open("dialog"), new SceneObject("group") { group });
        panel.Add(dialog.blocker = new Blocker());
        dialog.Owner.Add(panel);
        dialog.Open();
        host.Run(0.1f);
        dialog.Close();
        // Checked in the middle of closing: the dialog still exists, but its group no longer takes
        // input.
        host.Run(0.2f);
        Assert.True(dialog.Exists());
        Assert.False(group.Interactable);
    }

    [Fact]
    public void A_dialog_that_stays_still_covers_the_buttons_under_it()
    {
        AddBackButton("back", 10);
        Open("stubborn", close_on_back: false);
        Press(Key.Escape);
        host.Run(0.5f);
        Assert.Empty(heard);
        // The dialog holds the key back from the button below, yet the press is not reported as
        // taken.
        Assert.False(root.Get<KeyEvents>()!.was_back_taken);
    }

    [Fact]
    public void All_visible_back_buttons_press_the_newest_first()
    {
        AddBackButton("old", 10);
        // Disabled and inactive buttons are passed over, while the two others both answer to one
        // press.
        AddBackButton("off", 60).Interactable = false;
        AddBackButton("hidden", 110).Owner.Active = false;
        AddBackButton("new", 160);
        Press(Key.Escape);
        Assert.Equal(["new", "old"], heard);
        Assert.True(root.Get<KeyEvents>()!.was_back_taken);
    }

    /// <summary>Such as a dialog of the settings, over a page with a way back.</summary>
    [Fact]
    public void What_a_pressed_button_uncovers_is_not_pressed_by_the_same_key()
    {
        AddBackButton("page", 10);
        var card = new SceneObject("card") { Rectangle.Fill(), new Image { TakesTouches = true } };
        Templates.Place(card, canvas);
        // Added to the handler that writes the log, so a press both notes "keep" and hides the
        // card covering "page".
        AddBackButton("keep", 60).OnClick += () => card.Active = false;
        Press(Key.Escape);
        Assert.Equal(["keep"], heard);
        Press(Key.Escape);
        // With the card gone, the second press reaches both buttons, the newer one first.
        Assert.Equal(["keep", "keep", "page"], heard);
    }

    [Fact]
    public void An_open_list_closes_before_the_dialog_it_is_on()
    {
        var dialog = Open("dialog");
        var choice = Fields.Choice(100);
        choice.SetOptions(["one", "two"]);
        dialog.Owner.Add(choice.At(10, 10, 100, 24));
        host.Frame();
        // Opens the list of choices, which then takes the first press for itself and leaves the
        // dialog open.
        choice.Submit();
        Press(Key.Escape);
        Assert.Equal((false, 0), (choice.IsOpen, heard.Count));
        Press(Key.Escape);
        host.Run(0.5f);
        Assert.Equal(["dialog"], heard);
    }

    [Fact]
    public void A_dialog_closes_once_and_also_while_the_game_is_paused()
    {
        // Game time stands still, so the closing has to run without it.
        Clock.Scale = 0;
        var dialog = Open("only");
        dialog.Close();
        Press(Key.Escape);
        // Neither the key nor a second Close during the closing may raise OnClose again.
        dialog.Close();
        host.Run(0.5f);
        Assert.Equal(["only"], heard);
        Assert.False(dialog.Exists());
    }
}

/*
 * Follows a panel through two ways of opening and through closing, measuring its centre in screen
 * pixels while the game's clock stands still.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class DialogTests : UiFixture
{
    /// <summary>Wherever the panel hangs in its area.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.5f, 0.5f)]
    [InlineData(1, 0)]
    public void A_panel_rises_from_below_the_screen_and_sinks_back_at_the_same_height(float across, float up)
    {
        Clock.Scale = 0;
        var panel = new SceneObject("panel") { new Rectangle { AnchorMin = new(across, up), AnchorMax = new(across, up), SizeOffset = new(100, 60) } };
        var dialog = new Dialog { content = panel.Get<Rectangle>()! };
        Templates.Place(new SceneObject("dialog") { Rectangle.Fill(), dialog, panel }, canvas);
        host.Frame();
        var rest = Ui.Centre(panel);
        float above = rest.Y + 60;

        foreach (DialogTransition way in (DialogTransition[])[new SlideIn(dialog), new SlideInFlipAndUpScale(dialog)])
        {
            dialog.Open(way);
            // The panel is 60 units high, 120 pixels at the root's scale of 2, so a centre at -60
            // puts its top edge just at the bottom of the screen.
            Assert.Equal((rest.X, -60), (Ui.Centre(panel).X, Ui.Centre(panel).Y));
            host.Run(0.1f);
            Assert.InRange(Ui.Centre(panel).Y, -60, above);
            host.Run(0.3f);
            Assert.Equal(rest, Ui.Centre(panel));
        }

        dialog.Close();
        float last = 0;
        // Closing destroys the panel, so its height is noted before each frame; at the last one
        // its centre must have sunk to the screen's bottom edge or lower.
        while (panel.Exists())
        {
            last = Ui.Centre(panel).Y;
            Assert.Equal(rest.X, Ui.Centre(panel).X);
            host.Frame();
        }
        Assert.InRange(last, -60, 0);
    }
}

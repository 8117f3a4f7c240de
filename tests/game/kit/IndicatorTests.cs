/*
 * Checks two small signs that change with time: a dot that hops on demand, and an arrow that shows
 * while a list has more to scroll.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class IndicatorTests : UiFixture
{
    [Fact]
    public void A_dot_hops_only_while_it_is_told_to()
    {
        var dot = Dot.Make();
        canvas.Add(new SceneObject("button") { Rectangle.At(10, 100, 40, 40), dot.Owner });
        host.Frame();
        dot.SetActive(false, false);
        Assert.False(dot.Owner.Active);
        float rest = dot.Owner.Y;
        dot.SetActive(true, true);
        // Asking a second time must not disturb the hop: after 0.15 seconds the dot is 4 units up
        // all the same.
        dot.SetActive(true, true);
        host.Run(0.15f);
        Assert.Equal(rest + 4, dot.Owner.Y, 0.1f);
        dot.SetActive(true, false);
        host.Run(0.25f);
        Assert.Equal(rest, dot.Owner.Y, 0.001f);
        dot.SetAlertType(AlertType.UPGRADE);
        Assert.Equal("icon_upgrade", dot.Get<Image>()!.Sprite!.Name);
    }

    /// <summary>
    /// The view is 40 units long. A list of 100 scrolled by 58 leaves 100 - 40 - 58 = 2 units,
    /// which already counts as the end.
    /// </summary>
    [Theory]
    [InlineData(Direction.DOWN, 40, 0, false)]
    [InlineData(Direction.DOWN, 100, 0, true)]
    [InlineData(Direction.DOWN, 100, 58, false)]
    [InlineData(Direction.RIGHT, 40, 0, false)]
    [InlineData(Direction.RIGHT, 100, 0, true)]
    [InlineData(Direction.RIGHT, 100, -58, false)]
    public void An_arrow_shows_while_a_list_goes_on(Direction direction, float length, float scrolled, bool expected)
    {
        bool is_down = direction == Direction.DOWN;
        // Scrolling on moves the list by -58 either way; DOWN gets its sign here, RIGHT brings it
        // along in the row.
        var list = Rectangle.At(is_down ? 0 : scrolled, is_down ? -scrolled : 0, is_down ? 50 : length, is_down ? length : 50);
        var arrow = new ScrollArrow { direction = direction, scrollable_container = list };
        canvas.Add(new SceneObject("view")
        {
            Rectangle.At(10, 100, 40, 40), new SceneObject("list") { list }, new SceneObject("arrow") { new Image(), arrow },
        });
        // A list can be read while a lesson has stopped the game.
        Clock.Scale = 0;
        host.Run(1);
        Assert.Equal(expected ? 98 / 255f : 0, arrow.Get<Image>()!.Color.A, 0.001f);
    }
}

/*
 * Checks that a ScrollView follows fingers and wheel, throws, springs back and clips its content.
 * The constructor builds the shared scene and runs a frame, so that the column has its height
 * before a test starts. Ten rows of 20 in a view of 50 leave 150 units to scroll, the number
 * behind the expected positions. NormalizedPosition.Y is 1 at the top of the list and 0 at its
 * end, while content.Y grows as the list moves up.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class ScrollViewTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly ScrollView view = new();
    private readonly SceneObject content;
    private int clicks;

    /// <summary>Ten rows of 20 in a view that is 50 high.</summary>
    public ScrollViewTests()
    {
        content = new SceneObject("content") { Rectangle.At(0, 0, 100, 0), new Column() };
        content.Get<Rectangle>()!.Fit = Fit.Height;
        for (int i = 0; i < 10; i++) content.Add(new SceneObject("row" + i) { Rectangle.At(0, 0, 100, 20), new Image { Color = new(1, i % 2, 0) }, new Button { OnClick = () => clicks++ } });
        view.Content = content;
        stage.Add(new SceneObject("view") { Rectangle.At(10, 10, 100, 50), view, content });
        stage.Host.Frame();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Dragging_scrolls_throws_and_springs_back_without_clicking()
    {
        Assert.Equal(1, view.NormalizedPosition.Y);
        stage.Host.Press(Stage.At(50, 50));
        for (int i = 1; i <= 10; i++)
        {
            stage.Host.MovePointer(Stage.At(50, 50 - 3 * i));
            stage.Host.Frame();
        }
        // Ten moves of 3 units make 30 of the 150, so the position falls from 1 to 0.8.
        Assert.Equal(1 - 30 / 150f, view.NormalizedPosition.Y, 3);
        Assert.InRange(view.Velocity.Y, 100, 200);
        stage.Host.Release(Stage.At(50, 20));
        stage.Host.Run(0.2f);
        // Below the 0.8 at which it was let go, so the list went on moving without the finger.
        Assert.InRange(view.NormalizedPosition.Y, 0.3f, 0.75f);
        stage.Host.Run(4);
        // Press and release hit the same row, since it moved along with the finger. Only the drag
        // keeps its button from being clicked.
        Assert.Equal((Vector2.Zero, 0), (view.Velocity, clicks));

        // Beyond its end the list follows half as far.
        float beyond = view.NormalizedPosition.Y + 385 / 150f - 1;
        stage.Host.Press(Stage.At(50, 15));
        stage.Host.MovePointer(Stage.At(50, 400));
        stage.Host.Frame();
        Assert.Equal(1 + beyond / 2, view.NormalizedPosition.Y, 0.01f);
        stage.Host.Release(Stage.At(50, 400));
        stage.Host.Run(2);
        Assert.Equal(1, view.NormalizedPosition.Y, 5);
        Assert.Null(CrookedPixels.Find());
        Assert.Equal(0, stage.Host.AllocatedBytes(30));
    }

    [Fact]
    public void What_is_cut_off_is_neither_seen_nor_touched()
    {
        // The view ends at 10 + 50 = 60, so row 59 is the last one seen. It shows the third list
        // row, which is red.
        Assert.Equal("w.", stage.Shown(50, 59, 1, 2).Replace("/", "").Replace('r', 'w'));
        Assert.Contains(content.Children[2], Ui.Hits(Stage.At(50, 59)));
        // The third row would reach down to 70, so it is the clip that keeps this point from
        // hitting it.
        Assert.Empty(Ui.Hits(Stage.At(50, 61)));
        view.NormalizedPosition = new(0, 0);
        // No frame has run since the position was set, so the hit test must already use it.
        Assert.Equal("row9", Ui.Hits(Stage.At(50, 59))[0].Name);
        view.NormalizedPosition = new(0, 0.5f);
        Assert.Equal(0.5f, view.NormalizedPosition.Y, 2);
    }

    [Fact]
    public void The_wheel_moves_it_unless_switched_off()
    {
        ControlState StateOf(int row) => content.Children[row].Get<Button>()!.State;

        stage.Host.MovePointer(Stage.At(50, 25));
        stage.Host.Frame();
        Assert.Equal((ControlState.Highlighted, ControlState.Normal), (StateOf(0), StateOf(1)));
        stage.Host.Wheel(Stage.At(50, 25), -0.6f);
        stage.Host.Frame();
        // One whole turn of the wheel is worth 40 units, so 0.6 moves the list by 24.
        Assert.Equal(1 - 24 / 150f, view.NormalizedPosition.Y, 3);
        // The pointer has stood still, but the list went past under it: 15 + 24 = 39 lies in the
        // second row, and the highlight has to follow.
        Assert.Equal((ControlState.Normal, ControlState.Highlighted), (StateOf(0), StateOf(1)));
        view.WheelSensitivity = 0;
        stage.Host.Wheel(Stage.At(50, 30), 1);
        stage.Host.Frame();
        Assert.Equal(1 - 24 / 150f, view.NormalizedPosition.Y, 3);
    }

    [Fact]
    public void Of_several_fingers_the_last_one_moves_it_and_it_never_jumps()
    {
        float Y() => content.Y;
        void Move(int finger, float y)
        {
            stage.Host.Pointer = finger;
            stage.Host.MovePointer(Stage.At(50, y));
            stage.Host.Frame();
        }

        stage.Host.Pointer = 0;
        stage.Host.Press(Stage.At(50, 55));
        Move(0, 35);
        float first = Y();
        stage.Host.Pointer = 1;
        stage.Host.Press(Stage.At(80, 58));
        Move(1, 50);
        // The move with which the second finger takes over shifts nothing, and from then on the
        // first finger's moves are ignored. Only the second one's way from 50 to 45 counts, which
        // gives the 5 below.
        Assert.Equal(first, Y());
        Move(0, 15);
        Assert.Equal(first, Y());
        Move(1, 45);
        Assert.Equal(first + 5, Y());
        stage.Host.Wheel(Stage.At(50, 30), -1);
        stage.Host.Frame();
        // The wheel has no effect while a finger holds the list.
        Assert.Equal(first + 5, Y());

        // Host.Pointer is still 1 from the last Move, so this lifts the second finger. The first
        // is still down, and therefore the list isn't thrown.
        stage.Host.Release(Stage.At(80, 45));
        stage.Host.Run(0.2f);
        Assert.Equal(first + 5, Y());
        Move(0, 12);
        // The first finger goes on from 15, its last place, and not from 35 where it lost the
        // list: 15 - 12 = 3 more.
        Assert.Equal(first + 8, Y());
    }

    [Fact]
    public void What_lies_sideways_follows_the_wheel_down_and_to_the_right()
    {
        (view.Horizontal, view.Vertical) = (true, false);
        content.Get<Rectangle>()!.Width = 400;
        float Turn(float x, float y)
        {
            // Pushed as raw input because it needs a sideways amount, and Host.Wheel is given a
            // single number.
            Input.Push(new(InputKind.Wheel, Input.Mouse, Stage.At(50, 25), Wheel: new(x, y)));
            stage.Host.Frame();
            return content.X;
        }

        // The calls run in order and build on each other, 40 units at a time, ending where they
        // began.
        Assert.Equal([-40, -80, -40, 0], new[] { Turn(0, -1), Turn(1, 0), Turn(0, 1), Turn(-1, 0) });
    }
}

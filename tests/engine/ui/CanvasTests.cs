/*
 * Checks that a canvas fills the view of the camera tagged "gui_cam" and that points convert
 * between canvas and screen. Stage gives it 540 by 960 screen pixels at two per unit, so the
 * canvas measures 270 by 480. The first test changes parents, camera and window size in turn, and
 * asks the same question about one corner after most steps.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class CanvasTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_fills_its_cameras_view_whatever_moves_above_it_or_in_front()
    {
        var root = Templates.Place(new SceneObject("root") { new SceneObject("corner_canvas") { new Canvas(), new SceneObject("corner") { Rectangle.At(260, 470, 10, 10), new Image { TakesTouches = true } } } });
        bool IsInCorner()
        {
            stage.Host.Frame();
            // The box takes the last 10 units both ways, so column 259 and row 469 lie just
            // outside it, while screen point (539, 1) is inside.
            return stage.Shown(259, 469, 3, 3) == ".../.ww/.ww" && Ui.Hits(new(539, 1)).Count == 1;
        }
        Assert.True(IsInCorner());
        (root.Scale, root.Position) = (new(2), new(3, 4));
        Assert.True(IsInCorner());

        var camera = Objects.FindTag("gui_cam")!;
        camera.Position = new(7, -5);
        camera.Get<Camera>()!.HalfHeight = 3;
        Assert.True(IsInCorner());

        camera.Active = false;
        stage.Host.Frame();
        Assert.Equal("...", stage.Shown(262, 472, 3, 1));
        Assert.Empty(Ui.Hits(new(539, 1)));
        Templates.Place(new SceneObject("next camera") { new Camera { HalfHeight = 1 } }).Tag = "gui_cam";
        Assert.True(IsInCorner());
        stage.Host.Resize(600, 1000);
        stage.Host.Frame();
        Assert.Equal(new Vector2(300, 500), root.Children[0].Get<Rectangle>()!.Size);
    }

    [Fact]
    public void Corners_and_points_go_through_the_screen()
    {
        var rect = Rectangle.At(10, 20, 30, 40);
        var x = stage.Add(new SceneObject("x") { rect });
        stage.Host.Frame();
        var view = Objects.FindTag("gui_cam")!.Get<Camera>()!;
        // Clockwise from the lower left: x is 2 * 10 = 20, and the foot at 20 + 40 = 60 becomes
        // 960 - 2 * 60 = 840.
        Vector2[] expected = [new(20, 840), new(20, 920), new(80, 920), new(80, 840)];
        for (int i = 0; i < 4; i++) Assert.Equal(0, Vector2.Distance(expected[i], view.ToScreen(rect.Corners[i])), 2);
        // No frame follows, so FromScreen has to read the new scale itself. Screen (10, 900) is
        // canvas place (5, 30), 5 left of and 10 below the corner at (10, 20), and mirroring turns
        // -5 into 5.
        x.ScaleX = -1;
        Assert.Equal(0, Vector2.Distance(new(5, -10), rect.FromScreen(new(10, 900), view)), 2);
    }
}

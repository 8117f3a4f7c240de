using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class HighlighterTests : UiFixture
{
    [Fact]
    public void Only_what_is_dark_reports_taps()
    {
        var heard = new List<string>();
        var subject = new SceneObject("subject") { Rectangle.At(100, 200, 60, 30), new Image(), new Button { OnClick = () => heard.Add("subject") } };
        canvas.Add(subject);
        var highlighter = Templates.Make<OverlayHighlighter>(Templates.Get("overlay_highlighter"), canvas);
        highlighter.Init(subject.Get<Rectangle>()!, 0.54f, () => heard.Add("dark"));
        Clock.Scale = 0;
        host.Run(0.5f);

        // Beside each edge of the subject, which lies at 200 to 320 across and 500 to 560 up.
        foreach (var point in (Vector2[])[new(198, 530), new(322, 530), new(260, 562), new(260, 498), new(202, 502), new(318, 558)])
        {
            host.Tap(point);
            host.Frame();
        }
        Assert.Equal(["dark", "dark", "dark", "dark", "subject", "subject"], heard);

        // The back key is a tap on the dark.
        Press(Key.Escape);
        Assert.Equal("dark", heard[^1]);
        Assert.True(root.Get<KeyEvents>()!.was_back_taken);

        highlighter.PrettyDestroy();
        highlighter.PrettyDestroy();
        host.Tap(new Vector2(20, 20));
        host.Frame();
        Assert.Equal(7, heard.Count);
        host.Run(0.3f);
        Assert.False(highlighter.Exists());
    }
}

using Engine;
using Vostle;

namespace Tests;

public sealed class FloatyTextTests : UiFixture
{
    private LockTracker AddTracker(Action? on_show)
    {
        var hint = Templates.Register("hint", () =>
        {
            on_show?.Invoke();
            return new("") { Rectangle.Middle(0, 0), new Group(), new FloatyText { text = Text.Body() } };
        });
        var tracker = new LockTracker { spawner = new() { text_fab = hint, canvas = canvas.Get<Canvas>()! } };
        canvas.Add(new SceneObject("hints") { tracker, tracker.spawner });
        return tracker;
    }

    [Fact]
    public void Lock_hints_keep_a_distance()
    {
        int shown = 0;
        var tracker = AddTracker(() => shown++);
        tracker.TrackLock("Map 6", default);
        host.Run(0.3f);
        tracker.TrackLock("Map 6", default);
        Assert.Equal(1, shown);
        host.Run(0.3f);
        tracker.TrackLock("Map 6", default);
        Assert.Equal(2, shown);
    }

    [Theory]
    [InlineData(30, 0, 1)]
    [InlineData(0, 8, 1)]
    [InlineData(80, 0, 2)]
    [InlineData(0, 40, 2)]
    public void A_notice_takes_the_place_of_one_that_it_would_cut_in_two(float x, float y, int left)
    {
        var (first, second) = (Rectangle.Middle(20, 20), Rectangle.Middle(20, 20, x, y));
        var spawner = new FloatyTextSpawner { text_fab = Templates.Get("floaty_text"), canvas = canvas.Get<Canvas>()! };
        canvas.Add(new SceneObject("one") { first, spawner });
        canvas.Add(new SceneObject("other") { second });
        host.Frame();
        spawner.SpawnUI("EPIC", first, default);
        host.Run(0.5f);
        var newest = spawner.SpawnUI("EPIC", second, default);
        host.Run(0.3f);
        Assert.Equal(left, Objects.FindAll<FloatyText>().Count);
        Assert.True(newest.Exists());
    }

    [Fact]
    public void A_lock_hint_leaves_with_the_screen_of_its_button()
    {
        var (button, screen) = (new QVButton(), new SceneObject("screen") { Rectangle.Fill() });
        screen.Add(new SceneObject("locked") { Rectangle.Middle(40, 20), button });
        AddTracker(null);
        canvas.Add(screen);
        LockTracker.Tell(BuildingID.MERCHANT, 0, button);
        host.Run(0.3f);
        Assert.NotNull(Objects.Find<FloatyText>());
        screen.Active = false;
        host.Run(0.1f);
        Assert.Null(Objects.Find<FloatyText>());
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_notice_beside_something_at_the_edge_stays_in_the_window(int side)
    {
        var screen = canvas.Get<Rectangle>()!;
        var subject = Rectangle.Middle(20, 20, side * (screen.Size.X / 2 - 10));
        var spawner = new FloatyTextSpawner { text_fab = Templates.Get("floaty_text"), canvas = canvas.Get<Canvas>()! };
        canvas.Add(new SceneObject("subject") { subject, spawner });
        host.Frame();
        var notice = spawner.SpawnUI("CORE\nOR\nLEARNABLE", subject, new(0, 38))!.Get<Rectangle>()!;
        host.Run(0.5f);
        Assert.InRange(MathF.Abs(notice.Anchored.X) + notice.Size.X / 2, screen.Size.X / 2 - 10, screen.Size.X / 2);
        Assert.Equal((side, 38), (MathF.Sign(notice.Anchored.X), MathF.Round(notice.Anchored.Y)));
    }
}

/*
 * Checks small engine-side components and helpers one at a time: delayed calls, states, the
 * blackboard, palette conversion, lookup by name, pause and time scale, bounds, and objects that
 * end with their animation. Make places a component on a new object of its own, and where time
 * matters the test moves it on with the host.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class CoreComponentTests : HostFixture
{
    private static T Make<T>() where T : Component, new() => Templates.Place(new SceneObject("object") { new T() }).Get<T>()!;

    [Fact]
    public void Calls_wait_for_frames()
    {
        var calls = new List<int>();
        var caller = Make<FrameDelayedCaller>();
        // A delay of 0 runs inside Call itself; a delay of 2 runs in the second frame.
        caller.Call(0, () => calls.Add(0));
        caller.Call(2, () => calls.Add(2));
        Assert.Equal([0], calls);
        host.Frame();
        Assert.Equal([0], calls);
        host.Frame();
        Assert.Equal([0, 2], calls);
    }

    private sealed class Idle : State;
    private sealed class Busy : State;

    [Fact]
    public void A_state_is_an_object_that_goes_with_it()
    {
        var machine = Make<StateMachine>();
        var changes = new List<string>();
        machine.OnChangeState += (now, old) => changes.Add($"{old}>{now}");
        Assert.Equal("", machine.GetCurrentStateName());
        machine.SetState<Idle>();
        machine.SetState<Busy>();
        Assert.Equal([">Idle", "Idle>Busy"], changes);
        Assert.IsType<Busy>(machine.GetState());
        // Each state lives as a child object named after its type, and the old child goes when the
        // state changes.
        Assert.Equal("Busy", Assert.Single(machine.Owner.Children).Name);
    }

    [Fact]
    public void A_blackboard_keeps_types()
    {
        var board = Make<Blackboard>();
        Assert.Equal(0, board.Get<float>("ttl", 0));
        board.Set("ttl", 1.5f);
        Assert.Equal(1.5f, board.Get<float>("ttl", 0));
        // The value was stored as a float and is not converted on the way out, so asking for a
        // double throws.
        Assert.Throws<InvalidCastException>(() => board.Get<double>("ttl"));
        board.Unset("ttl");
        Assert.False(board.Has("ttl"));
    }

    [Fact]
    public void A_palette_becomes_a_table_by_the_red_of_its_keys()
    {
        var (palette, table) = (new Picture(6, 3), new Picture(256, 256));
        uint key = Picture.Pixel(0x64aabb);
        // Rows 0 and 2 get the same colours, but only row 2 gets a key in column 0, so row 0 must
        // leave no trace in the table.
        for (int x = 1; x < 6; x++) palette[x, 0] = palette[x, 2] = Picture.Pixel((uint)x);
        palette[0, 2] = key;
        table[9, 9] = key;
        Templates.Place(new("tool") { new PaletteConverter { src_texture = palette, dst_texture = table } });
        host.Frame();
        var written = Png.Read(Storage.Read("gui_lookup_255.png"));
        // The key's red, 0x64, picks the table row. The key and the four colours after it are
        // written there; the colour in the sixth column is not.
        Assert.Equal([key, Picture.Pixel(1), Picture.Pixel(2), Picture.Pixel(3), Picture.Pixel(4), 0], written.Pixels[(0x64 * 256)..(0x64 * 256 + 6)]);
        // Five pixels in all also means that the old one at (9, 9) was wiped.
        Assert.Equal(5, written.Pixels.Count(static pixel => pixel != 0));
    }

    private sealed class Words : ThingProvider<string>
    {
        public Words() => things = ["apple", "pear", "avocado"];
        /// <summary>
        /// The first letter is the name, so "apple" and "avocado" clash on "a".
        /// </summary>
        protected override string NameOf(string thing) => thing[..1];
    }

    [Fact]
    public void The_later_of_two_namesakes_counts()
    {
        var words = Make<Words>();
        Assert.Equal(("avocado", "pear", null), (words.Find("a"), words.Get("p"), words.Find("x")));
        Assert.Throws<KeyNotFoundException>(() => words.Get("x"));
    }

    [Fact]
    public void Only_changes_of_the_pause_are_told()
    {
        var (pauses, scales) = (new List<bool>(), new List<(float, float)>());
        EngineUtil.OnChangePauseState += pauses.Add;
        EngineUtil.OnChangeTimeScale += (now, old) => scales.Add((now, old));
        EngineUtil.SetPause(true);
        EngineUtil.SetPause(true);
        Assert.Equal(0, Clock.Scale);
        Assert.False(EngineUtil.TogglePause());
        Assert.Equal(1, Clock.Scale);
        EngineUtil.time_scale = 1;
        EngineUtil.time_scale = 2;
        Assert.Equal([true, false], pauses);
        // Setting the scale to the 1 it already had raises nothing, and neither do the pauses.
        Assert.Equal([(2, 1)], scales);
    }

    [Fact]
    public void Bounds_hold_the_sprites_of_the_children_and_their_mean_centre()
    {
        var parent = Templates.Place(new SceneObject("parent"));
        parent.Position = new(7, 7);
        // Without any sprite both corners are the object's own position.
        Assert.Equal((new(7, 7), new(7, 7)), EngineUtil.GetBounds(parent));
        parent.Position = Vector2.Zero;
        var card = Sprites.Get("gui_atlas", "card")!;
        var half = new Vector2(card.Width, card.Height) / 200;
        Templates.Place(new SceneObject("card") { new SpriteRenderer { Sprite = card } }, parent).Position = new(3, 0);
        Assert.Equal((new Vector2(3, 0) - half, new Vector2(3, 0) + half), EngineUtil.GetBounds(parent));
        Templates.Place(new SceneObject("sound"), parent);
        // The child without a sprite lies at 0 and pulls the mean centre to 1.5. The box starts
        // from that point and grows by the card, so its left edge is 1.5 and its right edge still
        // the card's.
        Assert.Equal((new Vector2(1.5f, -half.Y), new Vector2(3, 0) + half), EngineUtil.GetBounds(parent));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_object_goes_when_its_animation_has_played_once(bool is_looping)
    {
        var frames = new Sprite[4];
        Array.Fill(frames, Sprites.Get("gui_atlas", "card")!);
        var x = Templates.Place(new("burst") { new SpriteRenderer(), new AnimatedSprite { frames = frames, fps = 10, is_looping = is_looping }, new DestroyOnAnimComplete() });
        // Four frames at 10 fps last 0.4 seconds: the object is there at 0.35 and gone at 0.45,
        // even if the animation would loop.
        host.Run(0.35f);
        Assert.True(x.Exists());
        host.Run(0.1f);
        Assert.False(x.Exists());
    }
}

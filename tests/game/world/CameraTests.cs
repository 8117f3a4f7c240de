using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class CameraTests : JourneyStage
{
    private const float seconds_to_rest = 0.75f;

    private static SceneObject Eye => EngineUtil.GetMainCamera()!.Owner;

    private static float Left => Eye.WorldPosition.X - Screen.Width / 200f;

    private void Drag(float way, int pointer = 0)
    {
        var touch = Eye.GetInChildren<MovementControls>()!;
        var start = new PointerEvent { Id = pointer, Position = new(300, 700) };
        touch.DragBegin(start);
        touch.Drag(start with { Position = new(300 + way, 700) });
        touch.DragEnd(start);
    }

    [Fact]
    public void It_stands_still_at_home_and_at_the_beginning_of_a_map()
    {
        float home = Eye.Position.X;
        Drag(-50);
        Assert.Equal(home, Eye.Position.X, 0.001f);
        Travel(At(3));
        Assert.Equal(0, Left, 0.01f);
    }

    [Fact]
    public void At_home_every_leader_is_seen_whole()
    {
        float room = (Eye.Position.X + Screen.Width / 200f) / EngineUtil.GetRootScale() - Scene.world.GetNearestTileCenter(PlayScene.spawn_location).X;
        Assert.All(Enum.GetValues<CharacterPersonality>(), kind =>
        {
            var picture = CharacterDataHelpers.GetSprite(kind, 0)!;
            Assert.InRange(picture.Width * (1 - picture.Pivot.X) / EngineUtil.pixels_per_unit, 0, room);
        });
    }

    [Fact]
    public void It_follows_the_leader_to_the_end_of_the_map_and_no_further()
    {
        Travel(At(3));
        Party.Teleport(new(2.1f, 0.5f));
        host.Run(1);
        Assert.Equal(Party.GetLeader()!.Owner.WorldPosition.X, Eye.WorldPosition.X, 0.4f);
        Party.Teleport(new(Map.GetLocalEdges().right - 0.3f, 0.5f));
        host.Run(2);
        Assert.Equal(Map.GetWorldEdges().right, Left + Screen.Width / 100f, 0.01f);
    }

    [Fact]
    public void A_drag_holds_the_view_for_a_moment()
    {
        Travel(At(3));
        Party.Teleport(new(2.1f, 0.5f));
        Scene.DespawnPlayerParty(null);
        host.Run(1);
        float before = Eye.Position.X;
        Drag(-50);
        Assert.Equal(before + 0.5f, Eye.Position.X, 0.001f);
        host.Run(seconds_to_rest / 2);
        Drag(-50);
        host.Run(seconds_to_rest - 0.1f);
        Assert.Equal(before + 1, Eye.Position.X, 0.001f);
        host.Run(0.2f);
        Assert.Equal(0.1f, Eye.Get<Follower>()!.factor);
    }

    [Fact]
    public void However_far_it_is_dragged_the_view_stays_there()
    {
        Travel(At(3));
        host.Frame();
        float before = Eye.Position.X;
        Drag(-400);
        host.Run(seconds_to_rest / 2);
        Assert.Equal(before + 4, Eye.Position.X, 0.001f);
    }

    [Theory]
    [InlineData(480, 800, 2, 4)]
    [InlineData(540, 960, 2, 4.8f)]
    [InlineData(720, 1280, 2.5f, 6.4f)]
    [InlineData(1080, 1920, 4, 9.6f)]
    [InlineData(1440, 2960, 5, 14.8f)]
    public void The_scale_goes_in_half_steps_and_a_world_unit_is_a_hundred_pixels(int width, int height, float scale, float half)
    {
        host.Resize(width, height);
        Eye.Get<CameraController>()!.RescaleRoot();
        Assert.Equal((scale, half, -3.27f * scale), (EngineUtil.GetRootScale(), Eye.Get<Camera>()!.HalfHeight, Physics.Gravity.Y));
    }

    [Theory]
    [InlineData(100, -1)]
    [InlineData(0, 0)]
    [InlineData(-100, 1)]
    public void Near_things_run_against_the_view_and_far_ones_go_with_it(int layer, int way)
    {
        var thing = Templates.Place(new("thing") { new ParallaxElement() }, Scene.world.Owner);
        var parallax = thing.Get<ParallaxElement>()!;
        float start = thing.WorldPosition.X;
        parallax.Init(layer, Eye, Eye.WorldPosition - new Vector2(2, 0));
        parallax.Late(0);
        Assert.Equal(2 * way, thing.WorldPosition.X - start, 0.03f);
    }

    [Fact]
    public void Far_things_never_tremble_while_the_view_glides()
    {
        var thing = Templates.Place(new("thing") { new ParallaxElement() }, Scene.world.Owner);
        var parallax = thing.Get<ParallaxElement>()!;
        parallax.Init(-60, Eye, Eye.WorldPosition);
        float seen = MathF.Round(100 * (thing.WorldPosition.X - Eye.WorldPosition.X));
        for (int i = 0; i < 200; i++)
        {
            Eye.Position += new Vector2(0.003f, 0);
            parallax.Late(0);
            float now = MathF.Round(100 * thing.WorldPosition.X - MathF.Round(100 * Eye.WorldPosition.X));
            Assert.InRange(now, seen - 1, seen);
            seen = now;
        }
    }

    [Fact]
    public void A_shake_moves_the_picture_and_ends()
    {
        var (camera, controller) = (EngineUtil.GetMainCamera()!, Eye.Get<CameraController>()!);
        var place = Eye.Position;
        controller.Shake(0.5f);
        Assert.NotEqual(default, camera.Shift);
        controller.Shake(5);
        host.Run(0.6f);
        Assert.Equal((default, false, place), (camera.Shift, controller.is_shaking, Eye.Position));
    }
}

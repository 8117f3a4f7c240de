/*
 * Checks sizes and scales that follow from the surroundings, and a colour that follows the biome.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class LayoutAndBiomeTests : UiFixture
{
    /// <summary>
    /// The cover keeps 9 to 16 and reaches a tenth beyond its frame on the side that decides. At
    /// 300 by 600 that is the height: 600 * 1.1 = 660 and 660 * 9 / 16 = 371.25. At 540 by 600 it
    /// is the width: 594, then 1056.
    /// </summary>
    [Theory]
    [InlineData(300, 600, 371.25f, 660)]
    [InlineData(540, 600, 594, 1056)]
    public void A_cover_keeps_its_shape(float w, float h, float cover_w, float cover_h)
    {
        var picture = new SceneObject("picture") { Rectangle.Middle(0, 0), new CoverScaler() };
        canvas.Add(new SceneObject("frame") { Rectangle.Middle(w, h), picture });
        host.Frame();
        Assert.Equal(new(cover_w, cover_h), picture.Get<Rectangle>()!.Size);
    }

    [Theory]
    [InlineData(540, 960, 270, 480, 4.5f)]
    [InlineData(675, 1200, 270, 480, 6)]
    [InlineData(1080, 2340, 270, 585, 11.5f)]
    public void The_interface_is_as_large_as_the_game(int width, int height, float units_wide, float units_high, float half_height)
    {
        // The size of the screen is given when a host is made, so the fixture's one is closed and
        // the game set up again in another.
        host.Dispose();
        using var other = Host.Headless(size: (width, height));
        Game.Prepare();
        BenchPage.OpenGame();
        other.Run(0.1f);
        var size = new System.Numerics.Vector2(units_wide, units_high);
        Assert.Equal((size, size, half_height), (
            EngineUtil.GetGUICanvas()!.Get<Rectangle>()!.Size, EngineUtil.GetRootCanvas()!.Get<Rectangle>()!.Size, EngineUtil.GetGUICamera()!.HalfHeight));
    }

    /// <summary>
    /// Both scales multiply to 1: 3 * 1/3 and 2.5 * 0.4.
    /// </summary>
    [Theory]
    [InlineData(3, 1 / 3f)]
    [InlineData(2.5f, 0.4f)]
    public void Pixel_art_gets_a_whole_scale(float above, float expected)
    {
        var art = new SceneObject("art") { new RootScaleOverride() };
        Templates.Place(new("parent") { art }).Scale = new(above);
        host.Frame();
        Assert.Equal(expected, art.ScaleX, 0.0001f);
    }

    [Fact]
    public void Values_follow_the_biome_as_far_as_their_list_goes()
    {
        int changes = 0;
        var colour = new BiomeSyncedColour { colors = [Rgba.Black, Rgba.Clear, Rgba.Black], on_change = () => changes++ };
        colour.Init();
        Assert.Equal((Rgba.Black, 0), (colour.GetColor(), changes));
        colour.SetBiome(BiomeID.CITY);
        // The same biome again is no change, so the count stays at 1.
        colour.SetBiome(BiomeID.CITY);
        Assert.Equal((Rgba.Clear, 1), (colour.GetColor(), changes));
        // UNDERWORLD lies past the three colours, so white comes back.
        colour.SetBiome(BiomeID.UNDERWORLD);
        Assert.Equal(Rgba.White, colour.GetColor());
    }
}

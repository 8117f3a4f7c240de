/*
 * Shows eight pictures in a grid of three columns, each from a row of the table that gives its
 * name, image, size and scale. Two more, one clipped and one made of frames, are built by hand, as
 * they need more than a table row holds. Tweens then keep the sector and the turning card in
 * motion.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>All ways to show a picture: stretched, tiled, as a sector, turned, mirrored, tinted, cut off, enlarged.</summary>
public sealed class PicturesBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        var toad = CharacterDataHelpers.GetSprite(CharacterPersonality.TOAD, 0)!;
        // These two have names because the tweens at the end need them again.
        Image sector = new() { Sprite = toad }, turning = Skin.Card(CharacterRarity.EPIC);
        (string name, Image picture, Vector2 size, Vector2 scale)[] ways =
        [
            ("STRETCHED", Skin.Row(), new(70, 40), Vector2.One), ("TILED", Skin.Planks(), new(70, 40), Vector2.One),
            ("SECTOR", sector, Size(toad), Vector2.One),
            ("TURNED", turning, new(50, 36), Vector2.One), ("MIRRORED", new() { Sprite = toad }, Size(toad), new(-1, 1)),
            ("TINTED", new() { Sprite = toad, Color = Rgba.Hex(0x70b0ff, 0.6f) }, Size(toad), Vector2.One),
            ("TWICE", new() { Sprite = toad }, Size(toad), new(2)), ("ENLARGED", new() { Sprite = Enlarged.Of(toad) }, Size(toad) * 2, Vector2.One),
        ];
        for (int i = 0; i < ways.Length; i++)
        {
            float x = 6 + i % 3 * 88, y = 6 + i / 3 * 86;
            var (name, picture, size, scale) = ways[i];
            var shown = new SceneObject("picture") { Rectangle.Middle(size.X, size.Y), picture };
            // The size stays as it is: -1 mirrors the picture and 2 doubles it. "ENLARGED" covers
            // as much as "TWICE" but has a larger sprite and a scale of 1.
            shown.Scale = scale;
            page.Add([Text.Caption(name).At(x, y, 82, 5), new SceneObject("place") { Rectangle.At(x, y + 8, 82, 70), shown }]);
        }
        var part = new SceneObject("picture") { Rectangle.Middle(toad.Width, toad.Height), new Image { Sprite = toad } };
        // The toad is centred in a clipping rectangle of 18 by 12, so only what lies within that
        // is seen.
        var cut = new SceneObject("cut") { Rectangle.At(192, 200, 18, 12).Clipping(), part };
        var frames = new AnimatedImage { frames = Sprites.Frames("gui_atlas", "sparkle"), fps = 8 };
        var sparkle = new SceneObject("sparkle") { Rectangle.At(30, 290, 0, 0), new Image(), frames };
        page.Add([Text.Caption("CUT OFF").At(182, 178, 82, 5), cut, Text.Caption("FRAMES").At(6, 264, 82, 5), sparkle]);

        // Such a tween only hands out numbers, from 0 to 1 in three seconds; Bind ties it to the
        // image that it changes.
        Tweens.Value(0, 1, 3, share => sector.Radial = share).Ease(EaseKind.Linear).Loops(Tweens.Endless).Bind(sector);
        // A full turn in six seconds at an even pace is 60 degrees a second, so the 30 awaited
        // below are passed after half a second.
        turning.Owner.Turn(360, 6).Ease(EaseKind.Linear).Loops(Tweens.Endless);
        Until("it turns", () => turning.Owner.Rotation > 30, 2);
    }

    private static Vector2 Size(Sprite sprite) => new(sprite.Width, sprite.Height);
}

using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// Stands a monster on the ground of its window. All look to the right: one that is too wide loses its tail and never its face,
/// one that is too high its feet.
/// </summary>
public sealed class MonsterStand : LayoutGroup
{
    private const int ground = 5;

    /// <summary>The places of large monsters' faces on their pictures, where they are neither high up nor on the right. The window shows the face.</summary>
    private static readonly Dictionary<string, Vector2> low_faces = new()
    {
        ["kraken"] = new(36, 30), ["pirate_ship"] = new(46, 46), ["calliope_cart"] = new(25, 38),
        ["eldritch_horror"] = new(40, 38), ["black_widow"] = new(31, 30),
        // Weapons stand high above the faces of these two.
        ["halberdier"] = new(11, 30), ["demon_guard"] = new(14, 25),
    };

    protected override Vector2 Arrange(Vector2 area)
    {
        foreach (var child in Owner.Children)
        {
            if (!Takes(child) || child.Get<Rectangle>() is not { } rect) continue;
            var size = rect.Size;
            float x = size.X > area.X + 8 ? area.X - size.X - 1 : MathF.Floor((area.X - size.X) / 2);
            float y = MathF.Max(1, area.Y - ground - size.Y);
            if (child.Get<Image>()?.Sprite is { } shown && low_faces.TryGetValue(shown.Name.Replace("_breath", "").TrimEnd('_', '1', '3'), out var face))
            {
                if (size.X > area.X) x = MathF.Floor(area.X / 2 - face.X);
                if (size.Y > area.Y - ground) y = MathF.Max(area.Y - ground - size.Y, MathF.Floor(area.Y / 2 - face.Y));
            }
            Put(rect, x, y);
        }
        return area;
    }
}

/// <summary>Framed views of the biome with a monster in it.</summary>
public static class MonsterWindow
{
    /// <summary>Give <paramref name="portrait"/> any monster's sprite at any time.</summary>
    public static Image Make(Image portrait)
    {
        var window = Skin.Window();
        _ = new SceneObject("window")
        {
            window,
            new SceneObject("inside")
            {
                new Rectangle { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeOffset = new(-2, -2), Clips = true }, Shadow(), Stand(portrait),
            },
        };
        return window;
    }

    /// <summary>A window in which the monster moves, for screens about a single one.</summary>
    public static Image Living(Image portrait)
    {
        var window = Make(portrait);
        window.Owner.Add(new LivingPicture { picture = portrait, stand = portrait.Owner.Parent! });
        return window;
    }

    /// <summary>A window for lists. A tip tells the monster's name.</summary>
    public static Image Named(CharacterPortrait portrait)
    {
        var window = Make(portrait.image);
        window.Owner.Add(portrait);
        window.Owner.Add(new MouseTip());
        return window;
    }

    private static SceneObject Stand(Image portrait)
    {
        var stand = LivingPicture.Stand(portrait.Free("portrait"));
        stand.Add(new MonsterStand());
        return stand;
    }

    private static SceneObject Shadow() => new("shadow")
    {
        new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Anchored = new(0, 3), SizeOffset = new(22, 5) },
        Skin.Of("window_shadow"),
    };
}

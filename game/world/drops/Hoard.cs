using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Coins behind a drop that is worth more than usual, and a glint over them.</summary>
public static class Hoard
{
    private const float pop = 0.3f, pop_time = 0.2f;

    public static SceneObject Spill(WinSize win, SceneObject drop)
    {
        var hoard = win == WinSize.HUGE
            ? new SceneObject("hoard").With(Coins("coins_large", 0, 0.07f), Coins("coins_large", -0.12f, -0.01f), Coins("coins_large", 0.12f, -0.01f))
            : new SceneObject("hoard").With(Coins("coins_small", -0.1f, -0.02f), Coins("coins_small", 0.1f, -0.02f));
        hoard.Add(new SceneObject("glint")
        {
            new SpriteRenderer { Order = 3 }, new AnimatedSprite { frames = Sprites.Frames("gui_atlas", "sparkle"), fps = 8 },
        });
        Templates.Place(hoard, drop).ScaleTo(1, pop_time).From(new Vector2(pop)).Ease(EaseKind.OutBack);
        return hoard;
    }

    private static SceneObject Coins(string name, float x, float y)
    {
        var coins = new SceneObject("coins") { new SpriteRenderer { Sprite = Skin.Sprite(name), Order = 1 } };
        coins.Position = new(x, y);
        return coins;
    }
}

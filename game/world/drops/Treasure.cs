/*
 * Decorates a drop with piles of coins and a twinkling glint, placed under the object that is
 * passed in. Spill builds the piles and hands their group to Glint, which can also be called alone
 * for a drop without coins.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>What lies around a drop that is worth more than usual.</summary>
public static class Treasure
{
    private const float pop = 0.3f, pop_time = 0.2f;

    /// <summary>Coins behind it, and a glint over them.</summary>
    public static SceneObject Spill(WinSize win, SceneObject drop)
    {
        // A huge win gets three large piles, the middle one raised; any other size gets two small
        // ones.
        var coins = win == WinSize.HUGE
            ? new SceneObject("coins").With(Coins("coins_large", 0, 0.07f), Coins("coins_large", -0.12f, -0.01f), Coins("coins_large", 0.12f, -0.01f))
            : new SceneObject("coins").With(Coins("coins_small", -0.1f, -0.02f), Coins("coins_small", 0.1f, -0.02f));
        Templates.Place(coins, drop).ScaleTo(1, pop_time).From(new Vector2(pop)).Ease(EaseKind.OutBack);
        Glint(coins);
        return coins;
    }

    /// <summary>
    /// Order 3 draws it over the piles at 1 and over a WorldItem's own sprite at 2.
    /// </summary>
    public static SceneObject Glint(SceneObject drop) => Templates.Place(new("glint")
    {
        new SpriteRenderer { Order = 3 }, new AnimatedSprite { frames = Sprites.Frames("gui_atlas", "sparkle"), fps = 8 },
    }, drop);

    private static SceneObject Coins(string name, float x, float y)
    {
        var coins = new SceneObject("pile") { new SpriteRenderer { Sprite = Skin.Sprite(name), Order = 1 } };
        coins.Position = new(x, y);
        return coins;
    }
}

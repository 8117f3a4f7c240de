/*
 * Groups its shapes on the given Clay around the point (0, 18), adding the core first so that the
 * skull and its face can lie on it, and then the elements on its sides.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Rocks, water, fire and wind around a white core.</summary>
    [Fuses]
    public static void Elemental(Clay clay)
    {
        clay.Part(White, .3).Glow().Oval(0, 18, 8, 8.4); // core
        clay.Tint(Aqua, .3).Oval(0, 18, 6, 6.2);
        clay.Part(Bone, .2).Soft().Oval(.6, 19, 5, 4.4).Limb((-.6, 15, 1.4), (3, 15, 1.4)); // skull inside
        clay.Grid(-2, 20, "KK..KK/KC..KC/..KK../....../.K.K.K");
        clay.Part(Slate).Polygon((-6, 38), (4, 39), (7, 33), (3, 29), (-5, 30), (-8, 34)).Grid(-4, 36, "1..../.11../...1.", Slate); // rock above
        clay.Part(Slate, -.1).Polygon((-6, 7), (5, 8), (8, 4), (3, 0), (-5, 0), (-8, 4)).Part(Green).Soft().Oval(-1, 7.4, 5, 1.3); // rock below
        // The tinted tube is a thin streak, at most .8 in radius, that follows the bend of the
        // thicker one, whose radius reaches 2.8.
        clay.Part(Blue, .1).Tube((-10, 12, 1.2), (-15, 15, 2.8), (-14, 21, 2.8), (-10, 27, .7)).Tint(Aqua, .3).Tube((-15, 14, .7), (-16, 18, .8), (-13, 23, .5)); // water
        clay.Part(Fire, .1).Tube((11, 11, 1.4), (15.6, 15, 3), (13.6, 21, 2), (16, 27, .6)).Tint(Gold, .3).Tube((14, 13, .8), (15.6, 17, 1), (14, 21, .5)); // fire
        clay.Part(White, .2).Glow().Soft().Tube((-13, 31, .5), (-10, 34, .9), (-12, 37, .8), (-15, 35, .5)).Tube((11, 31, .5), (15, 33, .9), (14, 37, .8), (11, 36, .5)); // wind
        clay.Hover(4);
    }
}

/*
 * Stacks puddle, palm, fingers and thumb, then sets an eye into the palm and half closes it with a
 * lid.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>A puddle that rises into a hand.</summary>
    public static void Null(Clay clay)
    {
        clay.Part(Shadow, -.2).Blob((-19, 2), (-12, 4.4), (0, 4), (12, 4.6), (19, 2), (10, -.3), (-10, -.3)); // puddle
        clay.Tint(Purple, .3).Oval(-10, 2.6, 4, .8).Oval(12, 2.4, 3, .7);
        clay.Part(Shadow).Blob((-8, 2), (-5, 8), (-8, 15), (-7, 22), (0, 24), (7, 22), (8, 15), (5, 8), (9, 2)); // arm and palm
        // The middle point lies halfway between knuckle and tip, shifted .4 left: the first finger
        // bends at (-8.9, 26). Here y and top are integers, so dividing by 2.0 keeps the half of
        // an odd sum.
        foreach (var (x, y, tip, top) in new[] { (-6, 21, -11, 31), (-2, 23, -3, 37), (2.4, 23, 4, 37), (6, 21, 11, 33) }) // fingers
            clay.Part(Shadow, .05).Join(x, y, 3).Tube((x, y - 1, 2.4), ((x + tip) / 2.0 - .4, (y + top) / 2.0, 2.1), (tip, top, 1.2)).Tint(Purple, .2).Oval(tip, top, 1.4, 1.6);
        clay.Part(Shadow, .1).Join(7, 12, 3).Tube((6, 12, 2.4), (12, 15, 2.1), (14, 21, 1.1)).Tint(Purple, .2).Oval(14, 21, 1.4, 1.6); // thumb
        clay.Part(White, .3).Oval(0, 16, 5.2, 4.6).Tint(Purple).Oval(.8, 16, 3, 3).Grid(0, 18, "KK/KK/KK/KK"); // eye in the palm
        // Clipping at 18.4 leaves a cap over the eye's upper part.
        clay.Part(Shadow, .1).Soft().Clip(bottom: 18.4).Oval(0, 16, 6, 5.2);
        clay.Grid(-16, 9, "V/./V").Glow().Grid(14, 8, "V/./V").Glow();
    }
}

/*
 * Models a phoenix in flight, and a variant in other colours with two more tail flames. Phoenix
 * lays down tail and far wing, then body, head and legs, then the near wing, and calls Hover at
 * the end. BizarroPhoenix sets its swaps first, so that they reach its own flames as well as what
 * Phoenix makes.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Phoenix(Clay clay)
    {
        clay.Part(Fire, -.2).Tube((-4, 9, 2), (-10, 4, 2.4), (-17, 4, 1.8), (-22, 9, .6)); // tail flame
        // This flame dips to y -1 with a radius of 1.4, well below the legs, which stop at y 2.
        clay.Part(Fire, -.1).Tube((-4, 9, 2), (-8, 1.5, 2), (-14, -1, 1.4), (-19, 1, .5)); // tail flame
        clay.Part(Fire, .1).Tube((-4, 10, 2), (-11, 8, 2), (-16, 11, 1.5), (-18, 16, .5)); // tail flame
        clay.FeatherWing(Fire, shoulder: (4, 14), wrist: (9, 22), length: (14, 7), angle: (72, 0), radius: 1.8, lighter: -.3, tips: Red); // far wing
        clay.Part(Fire, .1).Blob((-6, 10), (-3, 15), (3, 18), (8, 15), (7, 9), (2, 6)); // body
        clay.Part(Fire, .15).Join(5, 14, 5).Limb((5, 14, 3.6), (8, 20, 3)).Oval(9, 21, 4.2, 3.8); // neck and head
        clay.Part(Red).Soft().Tube((8, 24, 1.3), (5, 28, 1.2), (1, 29, .5)); // crest
        clay.Part(Red).Soft().Tube((9, 24, 1.3), (8, 29, 1.2), (5, 32, .4)); // crest
        clay.Part(Gold).Tube((12.5, 21.5, 1.7), (15.5, 21, 1.3), (16.5, 18.6, .6)); // beak
        clay.Grid(9, 23, "KKK/.WK/.WK"); // eye
        clay.Part(Gold).Limb((1, 6, .9), (2, 2, .8)).Limb((4, 6, .9), (5, 2, .8)); // legs
        clay.FeatherWing(Fire, shoulder: (1, 14), wrist: (-5, 23), length: (16, 9), angle: (108, 212), feathers: 9, radius: 1.9, tips: Red); // near wing
        clay.Hover(4);
    }

    [Fuses]
    public static void BizarroPhoenix(Clay clay)
    {
        clay.Recolour((Fire, Aqua), (Red, Blue), (Gold, Pink));
        // These two flames go down before Phoenix runs, so that the body covers their roots. They
        // add to Phoenix's own three, which still trail to the left.
        clay.Part(Fire, -.2).Tube((-2, 8, 2), (4, 2, 2.2), (13, 2, 1.8), (19, 8, .6)); // tail that curls forward
        clay.Part(Fire, -.1).Tube((-2, 8, 2), (6, 5, 2), (14, 8, 1.5), (17, 13, .5));
        Phoenix(clay);
    }
}

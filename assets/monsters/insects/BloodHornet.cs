/*
 * Builds a flying hornet on the given Clay, from the far wing and legs to the near leg and wing.
 * The belly comes before the thorax and the thorax before the head, so each overlaps the one
 * behind it. A Tint call names no part of its own and has to stay behind the shape it colours.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void BloodHornet(Clay clay)
    {
        clay.Part(Ice, -.2).Oval(0, 25, 3, 9, -18); // far wing
        clay.Part(Black, -.3).Limb((3, 12, 1), (5, 6, .9)).Limb((5, 6, .8), (3, 2.4, .6)).Limb((6, 12, .9), (10, 7, .8)).Limb((10, 7, .7), (9, 3.4, .6)); // far legs
        clay.Part(Red).Blob((-2, 18), (-8, 20), (-14, 16), (-16, 10), (-13, 5), (-8, 4), (-3, 9)); // swollen belly
        clay.Tint(Black).Tube((-5, 21, 1.1), (-5, 14, 1.1), (-2, 9, 1)).Tube((-15, 15, 1), (-12, 11, 1), (-9, 3, 1));
        clay.Tint(Red, .35).Oval(-8, 15, 1.6, 2.4);
        clay.Part(Black).Tube((-12, 5.6, 1.5), (-14, 2.6, 1), (-13.4, 0, .4)); // sting ...
        clay.Grid(-12, 3, "R/./R", Crimson).Glow(); // ... that drips
        clay.Part(Black, .1).Oval(3, 16, 5.4, 5).Tint(Red).Oval(4, 20, 4, 2); // thorax
        clay.Part(Crimson).Blob((6, 19), (9, 22), (14, 20), (15, 15), (12, 11.6), (7, 13)); // head
        clay.Part(Black).Soft().Tube((10, 21, .8), (11, 26, .7), (15, 27, .6)).Tube((12, 20, .8), (15, 23.6, .7), (19, 23, .6)); // feelers
        clay.Grid(10, 20, "YYY/YYK/.YK/..K").Grid(12, 13, "K.K/K.K/.K.");
        clay.Part(Black).Limb((1, 12, 1.2), (-1, 6, 1)).Limb((-1, 6, .9), (1, 1.6, .7)); // near leg
        // The last Oval argument tilts the wing, 32 here against -18 for the far one, which
        // spreads the two apart. The red oval repeats the 32 to lie along the wing.
        clay.Part(Ice, .2).Oval(-6, 26, 3.8, 10.6, 32).Tint(Red, .2).Oval(-7, 28, 1, 7, 32); // near wing
        clay.Hover(7);
    }
}

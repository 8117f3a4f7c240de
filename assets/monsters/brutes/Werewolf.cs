/*
 * Builds an upright wolf directly on the caller's Clay, without clay.Person. The order runs from
 * the tail and far limbs through legs, torso and trousers to neck, head and near arm. Positions
 * are literals, so trousers, claws and eye do not follow when the body under them is moved.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Werewolf(Clay clay)
    {
        clay.Part(Gray, -.1).Tube((-6, 11, 2), (-12, 12, 2.6), (-16, 17, 2), (-15, 21, .7)); // tail
        clay.Part(Gray, -.35).Limb((7, 24, 3), (14, 20, 2.4)).Limb((14, 20, 2.2), (17, 26, 2)); // far arm
        // The cast gives the bracketed list a type, which foreach needs. The claws rise from the
        // raised hand at (17, 26): x = 15 gives one from (15, 28) to (15.8, 32).
        foreach (double x in (double[])[15, 17.5, 20]) clay.Part(Bone).Limb((x, 28, .8), (x + .8, 32, .5));
        clay.Part(Gray, -.4).Limb((3, 11, 3), (7, 7, 2.2)).Limb((7, 7, 1.9), (5, 2, 1.6)).Limb((5, 1.5, 1.5), (9, 1.3, 1.2)); // far leg
        clay.Part(Gray).Limb((-3, 11, 3.4), (0, 7, 2.4)).Limb((0, 7, 2.1), (-3, 2, 1.8)).Limb((-3, 1.6, 1.6), (2, 1.4, 1.3)); // near leg
        clay.Grid(1, 2, "W.W");
        clay.Part(Gray).Blob((-8, 23), (-4, 28), (5, 28), (9, 23), (7, 16), (4, 10), (-4, 10), (-6, 16)); // torso
        clay.Tint(White, -.1).Oval(3, 20, 4, 6.4);
        clay.Part(Blue).Blob((-6.6, 13), (0, 11.6), (6.4, 13), (9, 7), (5, 6.6), (2, 9), (1, 6), (-3, 6.6), (-4, 5.4), (-6, 8)); // torn trousers
        clay.Part(Gray).Join(2, 27, 5).Limb((2, 26, 4.4), (5, 31, 3.8)); // neck
        clay.Part(Gray, -.1).Polygon((1, 35), (-7, 35), (0, 30)); // ears laid back
        clay.Part(Crimson).Polygon((8, 34), (14, 41), (16, 37), (10, 31)); // howling mouth
        clay.Part(Gray, .1).Blob((0, 30), (1, 36), (5, 39), (9, 40), (12, 45), (14.5, 43.5), (13, 38), (9, 34)); // head
        clay.Part(Gray, -.05).Soft().Blob((5, 30), (9, 33.4), (15, 37), (16.6, 35), (12, 30), (8, 28)); // lower jaw
        clay.Grid(4, 37, "KYK/.K.").Grid(12, 41, "W../.W./..."); // eye, fang
        clay.Grid(13, 46, "KK", Black);
        clay.Part(Gray, .08).Join(-6, 23, 5).Limb((-7, 23, 3.8), (-12, 16, 3)).Limb((-12, 16, 2.8), (-10, 11, 2.4)); // near arm
        // These hang down instead: x = -12 runs from (-12, 9) to (-11, 4.6), below the arm's end
        // at (-10, 11).
        foreach (double x in (double[])[-12, -9.6, -7.4]) clay.Part(Bone).Limb((x, 9, .8), (x + 1, 4.6, .5)); // long claws
    }
}

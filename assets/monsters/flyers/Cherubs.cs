/*
 * Builds two winged infants on a shared body. Baby supplies legs, belly, nappy and head with a
 * face, but no arms, hair or wings. Each caller puts the far wing behind it, adds arms and gear in
 * front, and finishes with the near wing and Hover.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Cherub(Clay clay)
    {
        clay.FeatherWing(White, shoulder: (3, 13), wrist: (9, 18), length: (6, 4), angle: (60, -30), feathers: 5, radius: 1.5, lighter: -.2);
        Baby(clay);
        clay.Part(Gold).Soft().Clip(bottom: 18).Oval(1, 17.4, 6.8, 6.2); // curls
        clay.Part(Gold, .1).Soft().Oval(-5, 18, 2.2, 2.2).Oval(-3, 21.6, 2.2, 2).Oval(1.5, 23, 2.4, 1.9).Oval(5.6, 21.4, 2.2, 1.9);
        clay.Part(Skin, -.05).Limb((3, 11, 1.8), (9, 13, 1.6)); // far arm
        // The trumpet lies between the arm and the fist of the next line, so the hand appears to
        // close round the tube.
        clay.Part(Gold).Limb((5.5, 14.6, .8), (13, 16, .9)).Polygon((12, 15), (18, 20), (18, 12.5), (12, 16.6)); // trumpet
        clay.Part(Skin).Oval(9.5, 13.6, 1.7, 1.6);
        clay.FeatherWing(White, shoulder: (-3, 12), wrist: (-8, 18), length: (7, 5), angle: (120, 210), feathers: 5, radius: 1.6);
        // Reaches up to about 5.4, high enough to hide the feet that Baby ends near the ground.
        clay.Part(Snow).Oval(-6, 2.4, 3.6, 3).Oval(0, 2, 5, 3.4).Oval(6.4, 2.4, 3.8, 2.8); // cloud
        clay.Hover(7);
    }

    public static void Cupid(Clay clay)
    {
        clay.FeatherWing(Pink, shoulder: (2, 13), wrist: (5, 22), length: (8, 4), angle: (85, 10), feathers: 5, radius: 1.6, lighter: -.25);
        // Comes before Baby so that the body stands in front of the bow.
        clay.Part(Gold).Tube((13, 22, .8), (18, 18, 1.1), (19.4, 11, 1.2), (18, 4, 1.1), (13, 0, .8)); // bow
        // Two straight pieces from the bow's ends meet at (9, 11), where the arrow starts and the
        // near hand later closes, so the string looks drawn.
        clay.Patch(White).Limb((13, 22, .5), (9, 11, .5)).Limb((9, 11, .5), (13, 0, .5));
        Baby(clay);
        // Covers y 16.1 to 19.9, which takes in the eyes that Baby has already put at 18 and 17.
        clay.Part(Red).Soft().Limb((-5.6, 18, 1.9), (7.4, 18, 1.9)); // blindfold
        clay.Part(Red).Polygon((-5, 18), (-13, 23), (-10, 18), (-14, 14));
        clay.Part(Gold, .1).Soft().Oval(-4, 21, 2.8, 2.4).Oval(-.6, 23.6, 3, 2.4).Oval(3.6, 23.4, 2.8, 2.4).Oval(6.6, 20.8, 2, 2); // curls
        clay.Grid(2, 14, "K..K/.KK."); // he smiles all the same
        clay.Part(Wood).Limb((8, 11, .8), (20, 11, .8)); // arrow ...
        clay.Grid(19, 14, """
            .33.33.
            3433333
            3333333
            .33333.
            ..333..
            ...3...
            """, Red, line: true); // ... with a heart
        clay.Part(Skin, .05).Join(-2, 10, 2).Limb((-2, 9.6, 2), (7, 10.6, 1.7)).Oval(8.4, 11, 1.9, 1.8);
        clay.FeatherWing(Pink, shoulder: (-4, 11), wrist: (-10, 18), length: (9, 5), angle: (115, 205), feathers: 5, radius: 1.8);
        clay.Hover(7);
    }

    /// <summary>
    /// Must run after the far wing and before curls, blindfold or arms, since those are fitted to
    /// the head at (1, 16.8) and the belly at (0, 8).
    /// </summary>
    private static void Baby(Clay clay)
    {
        clay.Part(Skin, -.2).Limb((3, 5, 2.5), (7, 2.5, 1.9)); // far leg
        clay.Part(Skin).Limb((-2, 5, 2.6), (0, 1.6, 2)); // near leg
        clay.Part(Skin).Oval(0, 8, 5, 4.8); // belly
        clay.Part(White).Soft().Blob((-5, 7), (0, 6), (5, 7), (4.4, 3.4), (0, 1.6), (-4.4, 3.4)); // nappy
        clay.Part(Skin, .26).Oval(1, 16.8, 6.4, 5.8); // head
        clay.Grid(1, 18, "KB..KB/KB..KB/....../..MM..");
        clay.Patch(Pink).Oval(.5, 14.4, 1.1, .8);
    }
}

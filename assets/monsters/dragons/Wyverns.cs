/*
 * Builds two wyverns from one body routine that takes the head as a callback. Wyvern shapes
 * everything up to the claws, runs the callback, then adds the near wing. Both callbacks put their
 * own ornaments around the shared WyvernHead, and the green one differs in colour through a
 * recolouring made before the body is begun.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void RedWyvern(Clay clay) => Wyvern(clay, () =>
    {
        // Placed before the head so that the head covers its root.
        clay.Part(Bone).Soft().Tube((7, 33, 1.5), (3, 36, 1.1), (1, 40, .5)); // horn
        WyvernHead(clay);
    });

    /// <summary>A thief: the coin is not his.</summary>
    [Fuses]
    public static void GreenWyvern(Clay clay)
    {
        // The shared routines name their materials directly, so the change has to be registered
        // before Wyvern runs. Crest and coin ask for Orange and come out as Gold; Fire is not
        // listed and stays.
        clay.Recolour((Demon, Green), (Orange, Gold), (Crimson, Leather), (Red, Green));
        Wyvern(clay, () =>
        {
            // The three spikes share the base points (7, 31) and (10, 35), and only the tip moves,
            // so they fan out from one root.
            foreach (var (x, y) in new[] { (3, 30), (3, 35), (8, 39) }) // crest
                clay.Part(Orange, -.1).Soft().Polygon((7, 31), (x, y), (10, 35));
            WyvernHead(clay);
            clay.Part(Orange, .2).Oval(20.5, 27, 2.9, 2.9).Tint(Fire).Oval(20.5, 27, 1, 1.4); // coin
        });
    }

    /// <summary>
    /// Calls buildHead once, with no arguments, so the callback must capture the same clay.
    /// </summary>
    private static void Wyvern(Clay clay, Action buildHead)
    {
        clay.BatWing(Crimson, Red, shoulder: (5, 19), wrist: (5, 39), tips: [(-8, 45), (-13, 35), (-6, 18)], lighter: -.45); // far wing
        clay.Part(Demon, -.1).Tube((-8, 12, 3.4), (-15, 7, 2.5), (-21, 5, 1.6), (-25, 9, .8)); // tail
        clay.Part(Crimson).Polygon((-23, 8), (-29, 10), (-25, 15)); // tail arrow
        clay.Part(Demon, -.4).Limb((4, 10, 3), (5, 5, 2)).Limb((5, 5, 1.7), (5, 1.6, 1.6)).Limb((5, 1.3, 1.3), (9, 1, 1)); // far leg
        clay.Part(Demon).Blob((-11, 12), (-6, 19), (2, 22), (8, 19), (7, 11), (1, 7), (-7, 8)); // body
        // The belly stripe starts at (5, 9) on the body and ends at (12, 28) on the neck, so it
        // crosses two Parts; this is the one tint here given everything: true.
        clay.Part(Demon).Join(3, 17, 6).Tube((3, 18, 4.4), (10, 22, 3.6), (10, 28, 3)) // neck and belly
            .Tint(Orange, everything: true).Tube((5, 9, 2.2), (8, 16, 1.8), (12, 23, 1.4), (12, 28, 1));
        clay.Part(Demon, .05).Join(-3, 13, 5.5).Limb((-3, 11, 4), (0, 6, 2.4)).Limb((0, 6, 2), (-2, 2, 1.7)).Limb((-2, 1.5, 1.5), (3, 1.2, 1.1)); // near leg
        clay.Grid(1, 2, "W.W"); // claws
        buildHead();
        clay.BatWing(Demon, Orange, shoulder: (-2, 19), wrist: (-12, 36), tips: [(-28, 33), (-26, 21), (-14, 15)]); // near wing
    }

    private static void WyvernHead(Clay clay)
    {
        clay.Part(Demon).Blob((5, 28), (5, 33), (9, 35.5), (14, 33), (20, 31.5), (21, 28), (15, 26.5), (9, 26)); // head
        clay.Grid(10, 33, """
            0000.
            .WYK0
            .WYK.
            """, Demon); // eye
        clay.Grid(11, 29, "0000000000/.W..W..W..", Demon); // teeth
        clay.Grid(18, 31, "0", Demon); // nostril
    }
}

/*
 * Builds two winged horses around one shared body. Each public method lays the far wing, calls
 * WingedHorse, then lays the near wing, so the body sits between the two. The bizarre one first
 * registers a recolouring and also adds rings to the legs.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Pegasus(Clay clay)
    {
        clay.FeatherWing(Ice, shoulder: (4, 19), wrist: (9, 28), length: (14, 7), angle: (72, 5), radius: 1.9, lighter: -.35); // far wing
        WingedHorse(clay);
        clay.FeatherWing(White, shoulder: (1, 18), wrist: (-5, 29), length: (16, 9), angle: (112, 212), feathers: 9, radius: 1.9, tips: Ice); // near wing
    }

    /// <summary>Put its wings on the wrong way round, and its stockings too.</summary>
    [Fuses]
    public static void BizarroPegasus(Clay clay)
    {
        // Comes before any shape, because WingedHorse names White and Blue itself and takes no
        // colours as arguments. Pink and Gold are not in the list, so the stockings keep them.
        clay.Recolour((White, Black), (Ice, Shadow), (Blue, Fire));
        clay.FeatherWing(Ice, shoulder: (-8, 18), wrist: (-14, 27), length: (13, 7), angle: (108, 175), radius: 1.9, lighter: -.35);
        WingedHorse(clay);
        // The two x values repeat those of the near legs in WingedHorse and must move with them.
        // Rings sit at heights 3, 4.8 and 6.6, coloured Pink, Gold, Pink.
        foreach (double x in (double[])[-10.5, 6]) // stockings
            for (int ring = 0; ring < 3; ring++) clay.Part(ring % 2 == 0 ? Pink : Gold, .1).Soft().Limb((x - 1.6, 3 + ring * 1.8, .9), (x + 1.4, 3 + ring * 1.8, .9));
        clay.FeatherWing(White, shoulder: (-7, 18), wrist: (-8, 30), length: (15, 8), angle: (74, -10), feathers: 9, radius: 1.9, tips: Ice);
    }

    /// <summary>
    /// Leaves out the wings, since the callers differ in them and one wing has to go on before this
    /// call and one after.
    /// </summary>
    private static void WingedHorse(Clay clay)
    {
        clay.Part(Blue, .1).Tube((-13, 16, 1.6), (-19, 17, 2.6), (-21, 10, 2.2), (-20, 4, .5)); // tail
        clay.FarLegs(White, x: (-7, 8), top: 9, radius: (2.3, 1.3), hoof: Blue);
        clay.Part(White).Blob((-14, 14), (-10, 19), (0, 18), (8, 20), (11, 15), (8, 10), (-1, 10.5), (-10, 9)); // body
        clay.NearLegs(White, x: (-10.5, 6), top: 11, radius: (3, 1.4), hoof: Blue);
        clay.Part(White).Join(7, 17, 5.5).Limb((7, 17, 4.2), (13, 27, 2.8)); // neck
        clay.Part(White).Polygon((9.5, 31), (10, 36), (13, 32)); // ear
        clay.Part(White).Join(12, 27, 3).Blob((9, 28), (10, 32), (14, 32), (20, 27), (21, 24), (18, 23), (13, 25)); // head
        clay.Grid(13, 30, "KKK/.BK"); // eye
        clay.Grid(19, 26, "1", Steel); // nostril
        clay.Part(Blue, .1).Tube((12, 33, 1.4), (7, 29, 2.4), (4, 23, 2.2), (1, 19, .8)); // mane
    }
}

/*
 * Models a mammoth and a demonic variant built from it. Mammoth works from the far legs through
 * body, fur, head and tusks to the ear. DemonMammoth puts its spikes down first so that the body
 * hides their bases, runs Mammoth with swapped colours, then adds flames and new eyes at places
 * that must match Mammoth's coordinates.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Mammoth(Clay clay)
    {
        clay.FarLegs(Leather, x: (-8, 9), top: 8, radius: (4, 3.2));
        clay.Part(Leather).Blob((-19, 10), (-19, 22), (-12, 28), (-3, 28), (4, 33), (11, 30), (13, 18), (9, 7), (-4, 6), (-14, 6)); // body
        clay.NearLegs(Leather, x: (-12.5, 4), top: 8, radius: (4.4, 3.5));
        // Strands 3.4 apart hang from y 14. i % 3 puts their tips at y 4, 5 or 6, and the shade
        // alternates between -.1 and .05 so that neighbours stay distinct.
        for (int i = 0; i < 8; i++) // fur down to the ground
            clay.Part(Leather, i % 2 * .15 - .1).Soft().Limb((-16 + i * 3.4, 14, 2.6), (-17 + i * 3.4, 4 + i % 3, .9));
        clay.Part(Leather).Blob((4, 26), (5, 35), (10, 39), (16, 36), (19, 28), (17, 20), (11, 16), (6, 18)); // head with its hump
        clay.Part(Wood).Soft().Blob((4, 34), (8, 41), (13, 40), (17, 34), (13, 35), (10, 32.6), (8, 35), (6, 31)); // fringe
        clay.Part(Leather).Join(16, 22, 5).Tube((16, 22, 4), (20, 15, 3), (19, 8, 2.3), (22, 4, 1.8), (25, 5.6, 1.4)); // trunk
        clay.Part(Bone, -.1).Tube((17, 19, 1.7), (25, 11, 1.8), (32, 14, 1.5), (31, 23, .7)); // far tusk
        clay.Part(Bone, .1).Tube((14, 18, 2), (21, 8, 2), (29, 9, 1.7), (31, 18, .8)); // near tusk
        clay.Grid(14, 30, "0000/.WKK/.WKK", Leather);
        clay.Part(Leather, .1).Soft().Blob((8, 30), (3, 31), (0, 26), (2, 19), (6, 19), (10, 25)); // ear
    }

    [Fuses]
    public static void DemonMammoth(Clay clay)
    {
        foreach (var (x, y, lean) in new[] { (-16, 25, -5), (-9, 28, -4), (-2, 29, -3), (4, 34, -3) }) // spikes along the back
            clay.Part(Bone).Polygon((x - 2.6, y - 2), (x + lean, y + 7), (x + 2.6, y));
        clay.Recolour((Leather, Black), (Wood, Crimson));
        Mammoth(clay);
        clay.Recolour();
        // The flames sit on the ends of Mammoth's tusks, (31, 23) and (31, 18), and start 1 lower
        // to overlap the bone.
        foreach (var (x, y) in new[] { (31, 22), (31, 17) }) // burning tips of the tusks
            clay.Part(Fire, .1).Glow().Tube((x, y, 2), (x - 1, y + 4, 1.5), (x + 1.4, y + 8, .5));
        // This has the same anchor as Mammoth's eye, so it paints over it. The swaps are gone by
        // now, hence Black by name.
        clay.Grid(14, 30, "0000/.YRR/.RR.", Black);
    }
}

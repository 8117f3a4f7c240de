/*
 * Shapes a tyrannosaur in side view from back to front: tail and far leg, body and neck, near leg
 * and arm, then the head in layers, and finally the back plates. Coordinates are shared by hand
 * between neighbouring parts, so moving one joint means moving the parts that meet there.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void TRex(Clay clay)
    {
        clay.Part(Green, -.1).Tube((-6, 18, 6), (-15, 17, 4), (-23, 20, 2.4), (-29, 25, .8)); // tail
        clay.Part(Green, -.4).Limb((5, 14, 5), (8, 8, 3)).Limb((8, 8, 2.5), (6, 3, 2.2)).Limb((7, 1.8, 1.8), (12, 1.5, 1.5)); // far leg
        clay.Part(Green).Join(-8, 18, 6).Blob((-11, 18), (-6, 25), (3, 29), (11, 28), (12, 20), (6, 11), (-3, 9), (-10, 12)) // body
            .Tint(Lime, -.05).Blob((3, 8), (7, 16), (9, 24), (14, 24), (14, 14), (8, 8));
        clay.Part(Green).Join(6, 24, 8).Limb((6, 24, 6.5), (11, 32, 5.5)).Tint(Lime, -.05).Blob((10, 22), (12, 27), (12, 31), (20, 31), (20, 20)); // neck
        // Thigh, shin and foot are separate limbs that meet at the joints: the thigh ends at (1,
        // 8), where the shin starts, and the foot starts just under the shin's end.
        clay.Part(Green, .05).Join(-4, 17, 8).Limb((-3, 14, 6), (1, 8, 3.4)).Limb((1, 8, 2.8), (-3, 3, 2.5)).Limb((-3, 2, 2), (4, 1.7, 1.7)); // near leg
        clay.Grid(2, 2, "W.W"); // claws
        clay.Part(Green, .1).Limb((10, 20, 1.6), (14, 18, 1.3)).Limb((14, 18, 1.1), (15, 16, .9)); // arm
        // Laid down before jaw and head, which then cover its lower and upper edges; the red left
        // between them is the open mouth.
        clay.Part(Crimson).Polygon((12, 32), (25, 31), (23, 27), (12, 27)); // mouth
        clay.Part(Green, -.1).Soft().Blob((10, 28), (15, 28), (24, 27.5), (23, 25), (15, 24), (9, 26)); // lower jaw
        clay.Part(Green).Blob((5, 32), (6, 39), (12, 42), (18, 40), (26, 37.5), (27, 33), (20, 31.5), (12, 31), (8, 29)); // head
        clay.Grid(14, 39, """
            0000.
            .WYK0
            .WYK.
            """, Green); // eye
        clay.Grid(15, 32, "W.WW.W.WW.W/W..W.W..W.."); // upper teeth
        clay.Grid(14, 28, ".W..W..W."); // lower teeth
        clay.Grid(25, 37, "0", Green); // nostril
        // Each point anchors one triangle, running down from the neck towards the tail. For (5,
        // 38) the corners are (4, 36), (1, 40) and (8, 39).
        foreach (var (x, y) in new[] { (5, 38), (1, 32), (-4, 26), (-10, 22) })
            clay.Part(Orange).Soft().Polygon((x - 1, y - 2), (x - 4, y + 2), (x + 3, y + 1)); // back plates
    }
}

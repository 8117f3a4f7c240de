/*
 * Models a three-headed hound: tail, far legs, body and near legs, then the heads from the
 * rearmost to the foremost. Head builds neck, collar and skull from two points, so a head can be
 * moved without touching its details.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>
    /// The attribute makes MonsterArt run this recipe again for fusion levels 1 and 3 with
    /// exchanged materials, so it has to build the same shape on each run.
    /// </summary>
    [Fuses]
    public static void Cerberus(Clay clay)
    {
        clay.Part(Black, -.1).Tube((-13, 14, 1.8), (-18, 17, 1.6), (-20, 22, .6)); // tail
        clay.Part(Bone).Oval(-20, 22, 1.6, 1.6); // tail bone
        clay.FarLegs(Black, x: (-7, 9), top: 9, radius: (3.2, 1.8));
        clay.Part(Black).Blob((-15, 13), (-11, 18), (-2, 18), (8, 20), (12, 14), (8, 8), (-1, 9), (-11, 8)); // body
        clay.Grid(-8, 15, """
            ab..ab..ab
            ab..ab..ab
            ab..ab..ab
            .ab..ab..ab
            """, second: Bone); // rib marks
        clay.NearLegs(Black, x: (-10.5, 5.5), top: 10, radius: (3.8, 2));
        clay.Grid(-8, 2, "W.W"); // claws
        clay.Grid(8, 2, "W.W"); // claws
        // x and y place the skull, nx and ny the root of the neck in the body.
        void Head(double x, double y, double nx, double ny, double lighter)
        {
            clay.Part(Black, lighter).Join(nx, ny, 5).Limb((nx, ny, 3.8), (x, y, 3.4)); // neck
            // The collar sits a third of the way up the neck. For the second head that is (8, 21),
            // and the band runs from (5.5, 23) to (10.5, 19).
            clay.Part(Crimson, lighter + .2).Soft() // collar
                .Limb(((x + nx * 2) / 3 - 2.5, (y + ny * 2) / 3 + 2, 1.1), ((x + nx * 2) / 3 + 2.5, (y + ny * 2) / 3 - 2, 1.1));
            clay.Part(Black, lighter).Polygon((x - 3, y + 2), (x - 5.5, y + 9), (x + .5, y + 4)); // ears
            clay.Part(Bone, lighter - .35).Soft().Limb((x + 1, y - 4, 1.3), (x + 8, y - 4.4, 1)); // lower jaw
            clay.Patch(Black, lighter).Limb((x + 3, y - 2.4, 1), (x + 8, y - 2.6, .8)); // mouth
            clay.Part(Bone, lighter + .1) // skull
                .Blob((x - 3.5, y), (x - 2.5, y + 4), (x + 1, y + 5), (x + 5, y + 3), (x + 10.5, y + 2), (x + 10.5, y - .7), (x + 4, y - 1.5), (x, y - 3));
            clay.Grid(x, y + 3, "KKK/KRR/.KK", Black); // eye
            clay.Grid(x + 4, y - 1, "W.W.W.W", Black); // teeth
            clay.Grid(x + 8, y + 2, "KK"); // nose
        }
        // Each head is finished before the next begins, and each is lighter, so the lowest one
        // stands in front.
        Head(0, 32, 1, 18, -.2);
        Head(12, 29, 6, 17, 0);
        Head(15, 17, 8, 13, .1);
    }
}

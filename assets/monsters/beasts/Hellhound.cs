/*
 * Models a lean black hound with fire on tail, spine and in its mouth. Fire goes down before the
 * black parts beside it, so that body, jaw and head cover its edges.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Hellhound(Clay clay)
    {
        clay.Part(Fire, -.1).Tube((-12, 14, 2), (-18, 16, 2.4), (-20, 21, 1.6), (-17, 25, .6)); // burning tail
        clay.FarLegs(Black, x: (-7, 8), top: 9, radius: (2.2, 1.3));
        // Odd flames are lighter and 2 higher. With i = 1 the flame rises from (-6, 15) to (-9,
        // 23.5), leaning back; the body then hides its root.
        for (int i = 0; i < 6; i++) // fire along the spine
            clay.Part(Fire, i % 2 * .15).Tube((-10 + i * 4, 15, 2.2), (-12 + i * 4, 19, 1.6), (-13 + i * 4, 21.5 + i % 2 * 2, .5));
        clay.Part(Black).Blob((-14, 13), (-10, 17), (-2, 14.4), (7, 18), (12, 14), (9, 8), (3, 8), (-4, 11), (-10, 9)); // lean body
        clay.Grid(2, 14, "1..1..1/1..1..1/.1..1..", Black); // ribs
        clay.NearLegs(Black, x: (-10, 6), top: 10, radius: (3, 1.5));
        clay.Grid(-9, 2, "W.W").Grid(7, 2, "W.W");
        clay.Part(Black).Join(9, 16, 5).Limb((9, 15, 3.4), (13, 21, 3)); // neck
        clay.Part(Black, -.1).Polygon((11, 25), (3, 28), (10, 21)); // ears laid back
        // Jaw and head follow and close over this shape from below and above, which leaves a
        // glowing gap.
        clay.Part(Fire, .1).Flat(.7).Soft().Polygon((14, 20), (24, 21), (23, 17), (15, 17.4)); // glowing mouth
        clay.Part(Black, -.1).Soft().Limb((14, 17.6, 1.4), (22.4, 16, 1)); // lower jaw
        clay.Part(Black, .15).Blob((9, 21), (10, 26), (15, 26.6), (20, 24), (26, 23), (26, 20.6), (19, 20), (13, 19)); // head
        clay.Grid(14, 25, "000./.YRR/.RR.", Black).Grid(18, 21, "W.W..W/W......").Grid(25, 23, "KK");
    }
}

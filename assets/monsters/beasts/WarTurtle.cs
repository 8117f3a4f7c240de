/*
 * Models an armoured turtle with a spiked shell and a flag. Neck, head and helmet are stacked
 * first; the shell comes after the neck and near legs and hides where they join it. Plates, spikes
 * and flag are placed against the shell's outline, so a change to that outline means moving them
 * too.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void WarTurtle(Clay clay)
    {
        clay.Part(Green, -.2).Limb((-14, 6, 1.6), (-19, 4, .6)); // tail
        clay.FarLegs(Green, x: (-6, 10), top: 7, radius: (3.2, 2.4));
        clay.Part(Green).Tube((9, 10, 4), (14, 12, 3.8), (17, 15, 3.6)); // neck
        clay.Part(Green, .1).Blob((12, 13), (12, 19), (17, 21), (23, 18), (24, 14), (20, 11.5), (15, 11)); // head
        // The outline dips to y 15, but the clip keeps only what lies above 16.5, which gives the
        // cap a straight lower rim.
        clay.Part(Iron, .1).Clip(bottom: 16.5).Blob((11, 15), (12, 21), (17, 22.5), (23, 19), (24, 16), (18, 16)); // iron cap
        clay.Part(Bone).Soft().Polygon((16, 21), (18, 27), (20, 21)); // horn
        clay.Grid(19, 17, "YK/KK"); // eye
        clay.Grid(18, 13, "KKKKK"); // mouth
        clay.NearLegs(Green, x: (-10, 7), top: 7, radius: (3.6, 2.6));
        // The gold is cut off at y 9.5, leaving a band along the shell's lower edge.
        clay.Part(Wood).Blob((-17, 8), (-16, 17), (-9, 24), (0, 25), (8, 21), (13, 13), (13, 8), (-2, 6)).Tint(Gold).Clip(top: 9.5).Oval(-2, 7, 17, 3); // shell
        clay.Grid(-12, 20, """
            ....00000....
            ...0.....0...
            ..0.......0..
            000.......000
            ..0.......0..
            ...0.....0...
            ....00000....
            ...0.....0...
            """, Wood); // plates
        // dx and dy place the tip relative to the base, so the spikes can lean: (-12, 20, -4, 5)
        // has its tip at (-16, 25).
        foreach (var (x, y, dx, dy) in new[] { (-12, 20, -4, 5), (-4, 24, -1, 6), (4, 22, 3, 6), (10, 16, 4, 4) })
            clay.Part(Steel).Polygon((x - 2.2, y - 1), (x + dx, y + dy), (x + 2.2, y - .5)); // spikes
        clay.Part(Red, .1).Soft().Polygon((-9, 26), (-9, 38), (-20, 35), (-9, 31)); // flag
        // The pole follows the flag so that it covers the flag's edge at x -9.
        clay.Part(Wood).Limb((-9, 23, .7), (-9, 39, .7)); // flagpole
    }
}

/*
 * Models the guide, a hand and an arrow in clay and turns them into pictures. The guide is one
 * recipe with three faces; the two pointers have six frames each, in which a finished sculpture is
 * laid at a changing height into a picture of fixed size. The pivots given in All belong to these
 * fixed pictures, so sizes, offsets and pivots must change together.
 */
using Engine;

namespace Assets;

using static Material;

/// <summary>The guide, somebody in a star-blue hood behind a smiling mask, half length; and the hand and arrow that show where to tap.</summary>
public sealed class GuideArt : IArtSource
{
    /// <summary>
    /// The names become part of the pictures' names in lower case, as in "guide_happy", so renaming
    /// a member renames its picture.
    /// </summary>
    private enum Face { Calm, Happy, Unmasked }

    public string Texture => "main";

    public IEnumerable<Art> All() =>
    [
        .. Enum.GetValues<Face>().Select(face => new Art(Shelves.Gui, "guide_" + face.ToString().ToLowerInvariant(), () => MonsterArt.Sculpt(clay => Guide(clay, face)).Picture)),
        .. Enumerable.Range(0, 6).Select(frame => new Art(Shelves.Gui, $"pointer_tapping_{frame}", () => Tapping(frame)) { Pivot = (12, 5) }),
        .. Enumerable.Range(0, 6).Select(frame => new Art(Shelves.Gui, $"pointer_arrow_{frame}", () => Pointing(frame)) { Pivot = (10, 2) }),
    ];

    private static void Guide(Clay clay, Face face)
    {
        clay.Part(Blue, -.15).Blob((-23, -2), (23, -2), (22, 9), (13, 17), (-13, 17), (-22, 9)); // shoulders
        clay.Part(Blue).Blob((-15, 18), (-17, 30), (-11, 42), (1, 49), (9, 52), (7, 45), (14, 38), (17, 28), (14, 17), (0, 13)); // hood
        clay.Part(Black, -.8).Soft().Oval(1, 28, 11.5, 13.5);
        // Without the mask, eyes and mouth lie straight on the dark oval; otherwise the bone mask
        // goes on first and the features are set upon it.
        if (face == Face.Unmasked)
        {
            clay.Grid(-8, 32, "RR.......RR/RYRR...RRYR/.RYYR.RYYR./..RRR.RRR..");
            clay.Grid(-6, 23, "R.R.R.R.R.R.R/RRRRRRRRRRRRR/.R.R.R.R.R.R./..RRRRRRRRR..");
        }
        else
        {
            clay.Part(Bone, .12).Blob((-7.5, 37), (1, 39.5), (9.5, 37), (11, 28), (7, 19), (1.5, 15.5), (-4, 19), (-9, 28));
            // Both moods start at the same point and are eleven cells wide, so a new one should
            // keep that width to stay in place.
            clay.Grid(-6, 33, face == Face.Happy ? ".KKK...KKK./K...K.K...K" : "KKKKK.KKKKK/.KKK...KKK.");
            clay.Grid(-3, 23, face == Face.Happy ? "KKKKKKKKK/.KRRRRRK./..KKKKK.." : "K.......K/.KKKKKKK.");
            clay.Grid(-1, 39, "..3../.333./33433/.333./..3..", Gold);
        }
        clay.Part(Gold).Oval(0, 11, 4, 4).Part(Aqua, .2).Soft().Oval(0, 11, 2.3, 2.3); // clasp
        clay.Grid(-17, 9, ".5./555/.5.", Gold);
        foreach (var (x, y) in ((int, int)[])[(13, 7), (-11, 4), (10, 12), (9, 42), (-13, 31)]) clay.Grid(x, y, "5", Gold);
    }

    /// <summary>A white glove; its finger tip is the picture's upper end.</summary>
    private static void Hand(Clay clay)
    {
        // This finger reaches up to 22, while the other two end at 14 and 12.5. Its tip thus sets
        // the upper edge of the picture, by which Tapping places the hand.
        clay.Part(White, -.05).Limb((-2, 9, 2.6), (-2, 22, 2.4));
        clay.Part(White).Blob((-6, 4), (8, 4), (9.5, 10), (7, 14), (0, 14), (-6, 11));
        clay.Part(White).Soft().Limb((2.2, 11, 2.3), (2.2, 14, 2.3)).Part(White).Soft().Limb((6, 9.5, 2.2), (6, 12.5, 2.2));
        clay.Part(White, .05).Join(-3, 7, 3).Limb((-3, 6, 2.3), (-8, 11.5, 2.1));
        clay.Part(Red).Polygon((-5, 0), (8, 0), (8.5, 4.5), (-5.5, 4.5)).Tint(Gold).Polygon((-5, 3), (9, 3), (9, 4.6), (-6, 4.6));
    }

    /// <summary>Comes near, touches, and the touch spreads in a ring.</summary>
    private static Picture Tapping(int frame)
    {
        // Rows between the finger and the touched point at (12, 5), one entry for each of the six
        // frames; more frames need more entries.
        int away = ((int[])[6, 3, 0, 0, 2, 5])[frame];
        var hand = MonsterArt.Sculpt(Hand).Picture;
        var picture = new Picture(28, 38);
        if (frame is 2 or 3 or 4)
        {
            // The ring grows with the frames 2, 3 and 4: reach is 3, 5 and 7, so the dots on the
            // right begin at column 16, 18 and 20. None go downwards, where the hand is.
            int reach = (frame - 1) * 2 + 1;
            foreach (var (right, down) in ((int, int)[])[(-1, 0), (1, 0), (0, -1)])
                for (int i = 0; i < 2; i++) picture.Dot(12 + right * (reach + i + 1), 5 + down * (reach / 2 + i), Palette.Gold[3]);
        }
        // Laid after the ring, so that the hand covers the dots it meets.
        picture.Lay(hand, 3, 5 + away);
        return picture;
    }

    private static Picture Pointing(int frame)
    {
        // Down by 4 rows and back again; the last step of 1 leads smoothly into the first frame's
        // 0.
        int away = ((int[])[0, 1, 3, 4, 3, 1])[frame];
        var arrow = MonsterArt.Sculpt(clay => clay.Part(Gold).Polygon((0, 20), (-9, 11), (-4, 11), (-4, 0), (4, 0), (4, 11), (9, 11))).Picture;
        var picture = new Picture(21, 28);
        picture.Lay(arrow, (21 - arrow.Width) / 2, 1 + away);
        return picture;
    }
}

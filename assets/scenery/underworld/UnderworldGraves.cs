/*
 * Paints a casket and two versions of one skull. Both versions go through Skull, which takes the
 * shades and an optional eye colour. FixedSkull mutes the bone towards ash and passes no glow,
 * while PeelableSkull keeps the full shades and lets the frame choose glow and lift.
 */
namespace Assets;

/// <summary>Caskets and skulls along the way. Only the skull that can be peeled off is bright, and its eyes smoulder.</summary>
public static class UnderworldGraves
{
    private static readonly uint[] ash = UnderworldColours.Ash, bone = UnderworldColours.Bone, lava = UnderworldColours.Lava;

    public static Painting Casket()
    {
        var casket = new Painting(66, 34);
        casket.Polygon(ash[3], (4, 12), (12, 4), (54, 4), (62, 12));
        casket.Polygon(ash[4], (4, 12), (12, 4), (34, 4), (30, 12));
        casket.Row(12, 4, 42, ash[5]);
        casket.Block(2, 12, 62, 5, ash, 3);
        // The step can fall to 1 - 1 - 1 = -1 on the right side under the lid, so it goes through
        // At instead of a plain index.
        for (int y = 17; y < 33; y++)
            for (int x = 4; x < 62; x++)
                casket[x, y] = ash.At((x < 10 ? 3 : x > 48 ? 1 : 2) - (Grain.Cluster(x, y, 10, 6, 0, 3).Luck < .18f ? 1 : 0) - (y < 19 ? 1 : 0));
        casket.Fill(2, 31, 62, 3, ash[1]);
        casket.Row(2, 31, 62, ash[3]);
        casket.Stamp(29, 19, ".333./33333/30303/33332/.222.", bone);
        foreach (int x in (ReadOnlySpan<int>)[14, 41])
        {
            casket.Row(x, 22, 9, ash[4]);
            casket.Row(x, 23, 9, ash[1]);
        }
        return casket.Grounded(ash[0]);
    }

    public static Painting FixedSkull()
    {
        var dull = bone.Towards(ash[3], .36f);
        return Skull(dull, null).Grounded(ash[0]);
    }

    /// <summary>
    /// Frames 0 to 4 swell the eyes from lava 2 to 4 and back while the skull rests. Frames 5 to 7
    /// dim them to 1 and lift it by 2, 3, 2.
    /// </summary>
    public static Painting PeelableSkull(int frame) =>
        Skull(bone, frame switch { 0 or 4 => lava[2], 1 or 3 => lava[3], 2 => lava[4], _ => lava[1] }).Peelable(lifted: frame switch { 5 or 7 => 2, 6 => 3, _ => 0 });

    private static Painting Skull(uint[] shades, uint? glow)
    {
        var skull = new Painting(21, 20);
        new Form().Ball(10.5f, 8.5f, 9.5f, 8.5f).Ball(10.5f, 15, 6, 4.4f, 0, 2).PaintSmooth(skull, shades, .56f);
        foreach (int x in (ReadOnlySpan<int>)[4, 12])
        {
            // The glow fills the middle 3 by 3 of a 5 by 5 socket, leaving a dark rim; with null
            // the socket stays dark.
            skull.Fill(x, 8, 5, 5, Palette.Outline);
            skull[x, 8] = shades[1];
            if (glow is { } eye) skull.Fill(x + 1, 9, 3, 3, eye);
        }
        skull.Fill(10, 13, 2, 2, Palette.Outline);
        for (int x = 6; x < 15; x += 2) skull.Column(x, 17, 2, shades[1]);
        return skull;
    }
}

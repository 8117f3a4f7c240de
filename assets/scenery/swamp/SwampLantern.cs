/*
 * Paints a lantern that Fixed outlines and Peelable turns into frames of a sticker.
 */
namespace Assets;

/// <summary>A small lantern in the trees. One of two kinds can be peeled off.</summary>
public static class SwampLantern
{
    private static readonly uint[] iron = Palette.Ramp("2c2038 4a3446 76605c a8927a");

    public static Painting Fixed() => Paint().Outlined(Shades.SoftInk);

    /// <summary>
    /// The sticker lies flat up to frame 7, then lifts by 2, 3, 3 and 2 in frames 8 to 11.
    /// </summary>
    public static Painting Peelable(int frame) => Paint().Peelable(lifted: frame switch { 8 or 11 => 2, 9 or 10 => 3, _ => 0 });

    private static Painting Paint()
    {
        var lantern = new Painting(16, 22);
        lantern.Stamp(4, 0, "..1111../.1....1.", iron);
        lantern.Fill(4, 3, 8, 2, iron[2]);
        lantern.Row(5, 2, 6, iron[3]);
        lantern.Fill(2, 5, 12, 2, iron[1]);
        lantern.Row(2, 5, 12, iron[3]);
        lantern.Fill(3, 7, 10, 11, Palette.Gold[2]);
        // The glow is built from large to small, each lighter fill inside the last. The iron bars
        // follow, as the fills would cover them.
        lantern.Fill(3, 7, 7, 8, Palette.Gold[3]);
        lantern.Fill(5, 9, 4, 5, Palette.Gold[4]);
        lantern.Column(3, 7, 11, iron[1]);
        lantern.Column(12, 7, 11, iron[0]);
        lantern.Column(8, 7, 11, Palette.Gold[1]);
        lantern.Fill(2, 18, 12, 3, iron[1]);
        lantern.Row(2, 18, 12, iron[2]);
        return lantern;
    }
}

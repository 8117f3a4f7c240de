namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Reads to the trees. Her hood is a leaf that one of them gave her.</summary>
    public static void Elf(Clay clay)
    {
        clay.Person(new()
        {
            Top = Leather, Sleeve = Aqua, Robe = true, Legs = 4, Torso = 8, Width = 4.4, Head = 7,
            FarHand = (10, 8), NearHand = (-6, 7),
            Back = () => clay
                .Part(Lime, -.15).Blob((-6, 21), (3, 20), (5, 8), (1, 2), (-7, 0), (-12, 4), (-9, 12)) // a leaf as a cloak
                .Tint(Green).Limb((-5, 18, .6), (-7, 2, .6)).Limb((-6, 12, .5), (-10, 7, .5)),
            FarItem = () => clay
                .Grid(9, 14, """
                    .333.333.
                    344434443
                    3d4d3d4d3
                    344434443
                    3d4d3d4d3
                    eeeeeeeee
                    """, Bone, Wood, line: true) // open book
                .Grid(11, 20, "G...G/GG..G/..G../.GG..").Glow(), // leaves that fly out of it
            Chest = () => clay.Tint(Aqua).Oval(0, 1, 9, 1.4).Tint(Gold).Oval(0, 7.4, 6, .8),
            Face = () => clay.Grid(1, 18, "KK..KK/WK..WK/WK..WK/....../P....P/..MM.."),
            Hat = () => clay
                .Part(White).Soft().Tube((-3, 21, 2.6), (-6, 15, 2.4), (-6, 9, 1.4)).Soft().Clip(bottom: 19).Oval(1, 18, 7, 6.4) // silver hair
                .Part(Lime).Blob((-7, 17), (-7, 23), (-2, 27), (5, 27), (12, 22), (8, 21), (2, 22.4), (-3, 20)) // hood
                .Tint(Green).Tube((-6, 19, .6), (-1, 24.6, .6), (10, 22.4, .6))
                .Part(Skin, .2).Polygon((-3, 14), (-13, 20), (-3, 18)), // ear
        });
    }
}

namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Elf(Clay clay)
    {
        clay.Person(new()
        {
            Top = Green, Trousers = Wood, Boots = Leather,
            FarHand = (8, 8), NearHand = (-6, 7), Width = 4.6,
            Back = () => clay.Part(Green, -.2).Blob((-4, 12), (3, 12), (3, 4), (-3, 2), (-9, 3), (-7, 8)),
            FarItem = () =>
            {
                clay.Grid(7, 14, """
                    .333.333.
                    344434443
                    3d4d3d4d3
                    344434443
                    3d4d3d4d3
                    eeeeeeeee
                    """, Bone, Wood, line: true); // open book
                clay.Grid(9, 19, "G...G/GG.../..G..").Glow(); // leaves that fly out of it
            },
            Chest = () => clay.Tint(Gold).Oval(0, 5, 7, .9),
            Face = () => clay.Grid(1, 17, Faces.Friendly),
            Hat = () => clay
                .Part(Gold, .1).Soft().Tube((-2, 20, 2.2), (-4.5, 15, 2), (-4, 11, 1)) // hair
                .Part(Green).Clip(bottom: 18).Oval(.5, 17.5, 7.4, 6.8).Tube((-2, 22, 3), (-8, 23, 2), (-12, 19, .7)) // hood
                .Part(Green, .2).Soft().Limb((-5.5, 18.6, 1), (8, 19.4, 1)) // its rim
                .Part(Skin, .2).Polygon((-3, 14), (-12, 19), (-3, 17.5)), // ear
        });
    }
}

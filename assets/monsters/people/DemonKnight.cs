/*
 * Defines a black and crimson knight with a wavy sword as one Person description. The sword and
 * visor are character grids, while cape, horns and shoulder are shapes drawn by their own lambdas.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DemonKnight(Clay clay)
    {
        // The wave in the blade is a block of four rows, .2543. to ..543., used three times, so
        // change its length by whole blocks. The grid hangs from its top at y 30: four more rows
        // push the grip four lower, away from FarHand (13, 10), unless the start is raised to 34.
        // Guard rows have seven characters and the others six, which keeps the blade in line
        // because columns count from the left.
        clay.Person(new()
        {
            Skin = Black,
            Top = Black,
            Glove = Crimson,
            Trousers = Black,
            Boots = Crimson,
            Legs = 5,
            Torso = 10,
            Width = 6.5,
            Arms = 2.5,
            Head = 7,
            FarHand = (13, 10),
            NearHand = (-9, 8),
            Back = () => clay.Part(Crimson, -.1).Polygon((-5, 14), (4, 14), (2, 2), (-2, 4), (-5, 1), (-8, 3), (-12, 0), (-10, 8)),
            FarItem = () => clay.Grid(12, 30, """
                ...4..
                ..443.
                .2543.
                2.543.
                ..5432
                ..543.
                .2543.
                2.543.
                ..5432
                ..543.
                .2543.
                2.543.
                ..5432
                ..543.
                ..543.
                e.543.e
                eedddee
                ...c..
                ...c..
                ...c..
                ...d..
                """, Fire, Iron, line: true),
            Chest = () => clay.Tint(Demon).Limb((-3.5, 14, .8), (0, 10, .8)).Limb((3.5, 14, .8), (0, 10, .8)).Oval(0, 6, 8, 1),
            Face = () => clay.Grid(-3, 22, """
                KKKKKKKKKK
                KRRKKKKRRK
                .KYRKKRYK.
                ..KKKKKK..
                ...KKKK...
                """),
            Hat = () => clay
                .Part(Bone).Tube((-4, 25, 2), (-9, 27, 1.8), (-9, 33, .6))
                .Part(Bone).Tube((6, 25, 2), (11, 27, 1.8), (11, 33, .6))
                .Part(Demon).Soft().Polygon((-1, 24), (1, 31), (4, 24)),
            NearItem = () => clay
                .Part(Black, .1).Oval(-6.5, 14, 4.3, 3.5)
                .Part(Bone).Soft().Polygon((-9, 16), (-12, 21), (-6, 17)),
        });
    }
}

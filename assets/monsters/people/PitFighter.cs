namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void PitFighter(Clay clay)
    {
        clay.Person(new()
        {
            Top = Skin, Trousers = Red, Boots = Skin, Glove = Iron,
            FarHand = (12, 13), NearHand = (-5, 9), Width = 6.4, Legs = 5, Torso = 9, Arms = 2.6, Head = 5.8,
            FarItem = () => SpikedGlove(12, 13),
            Chest = () => clay
                .Tint(Red).Oval(0, 4, 8, 3.4).Tint(Leather).Oval(0, 7, 8, .9)
                .Grid(-2, 12, "1....1/.1111./....../..11..", Skin), // chest
            Face = () => clay.Grid(0, 20, """
                000..000
                .WK..WK.
                .WK..WK.
                ........
                ..KWWWK.
                ..1.1.1.
                """, Fur),
            Hat = () =>
            {
                clay.Patch(Tan, .2).Clip(bottom: 20).Oval(1, 18, 5.8, 5.4); // stubble on the shaved head
                clay.Grid(4, 23, "M../.M./.MM"); // scar
                clay.Part(Skin).Soft().Oval(-3.5, 17, 1.5, 1.9); // ear
            },
            NearItem = () =>
            {
                SpikedGlove(-5, 9);
                clay.Grid(-13, 3, """
                    .33..33...
                    3..33..333
                    3..33..3..
                    .33..33...
                    """, Steel, line: true); // broken chain at the leg
            },
        });

        void SpikedGlove(double x, double y)
        {
            clay.Part(Iron, .1).Oval(x, y, 3.4, 3.2);
            clay.Grid(x - 1, y + 5, """
                .4..4..
                .4..4..
                .......
                .....44
                .......
                .....44
                """, Steel, line: true);
        }
    }
}

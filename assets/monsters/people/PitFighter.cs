/*
 * Sets up a broad figure for the Person rig, whose Build runs the callbacks below between the body
 * parts. Both hands get the same extra drawing from the local function SpikedGlove, called once
 * from FarItem and once from NearItem, so each glove lands at the right depth for its side of the
 * body.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Has won every fight but the one with his chain.</summary>
    public static void PitFighter(Clay clay)
    {
        clay.Person(new()
        {
            Top = Skin, Trousers = Red, Boots = Skin, Glove = Red,
            FarHand = (14, 14), NearHand = (-7, 9), Width = 6.6, Legs = 5, Torso = 9, Arms = 2.7, Head = 7, HeadX = 2,
            FarItem = () => SpikedGlove(14, 14),
            Chest = () => clay
                .Tint(Red).Oval(0, 4, 8, 3.6).Tint(Gold).Oval(0, 7.4, 8, 1.1)
                .Grid(-4, 12, "1.....1/.11111./......./..1.1..", Skin), // chest
            Face = () => clay
                .Tint(Tan, .1).Clip(bottom: 21.4).Oval(2, 19, 7.2, 7) // stubble on the shaved head
                .Grid(0, 21, """
                    KK....KK
                    .KK..KK.
                    .WK..WK.
                    .WK..WK.
                    ........
                    .KKKKKK.
                    .KW.WWK.
                    """)
                .Grid(6, 25, "M../MM./.M./.MM"), // scar, and a missing tooth
            Hat = () => clay.Part(Skin).Soft().Oval(-4.4, 18, 1.8, 2.4), // ear
            NearItem = () =>
            {
                // Repeats NearHand, as the FarItem call repeats FarHand: the rig passes no
                // position to its callbacks, so a moved hand needs both places changed.
                SpikedGlove(-7, 9);
                clay.Grid(-14, 4, """
                    .44..44...
                    4..4344.44
                    4..43..3.4
                    .33..33.33
                    """, Steel, line: true); // broken chain at the leg
            },
        });

        void SpikedGlove(double x, double y)
        {
            // Offsets are stretched by 1.2, so (5, 0) puts a spike tip 6 units right of the hand
            // centre, well outside the 4-unit glove.
            foreach (var (spikeX, spikeY) in new[] { (5, 0), (4, 4), (0, 5.4), (4, -3.6) }) clay.Part(Steel, .2).Limb((x, y, 2), (x + spikeX * 1.2, y + spikeY * 1.2, .5));
            // Comes after the spikes to cover their wide inner ends.
            clay.Part(Red, .1).Oval(x, y, 4, 3.8);
        }
    }
}

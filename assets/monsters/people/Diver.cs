/*
 * Describes a diver in a gold helmet with a harpoon and an air hose, through one Person call. The
 * helmet is built up in Face and Hat around the head that the values set up.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Diver(Clay clay)
    {
        // The window is an aqua oval inside a larger gold one: gold spans x -2.4 to 8.4 and aqua
        // -.5 to 7.3, and the difference is the visible frame. The Leather oval on the harpoon
        // repeats both the Glove colour and roughly the FarHand position, so change them together.
        clay.Person(new()
        {
            Skin = Gold, Top = Tan, Trousers = Tan, Boots = Iron, Glove = Leather,
            FarHand = (11, 10), NearHand = (-8, 8), Legs = 5, Torso = 9, Width = 6, Arms = 2.6, Head = 7.6,
            Back = () => clay.Part(Red).Tube((-3, 23, 1.2), (-9, 29, 1.2), (-14, 24, 1.2), (-12, 18, 1.1), (-15, 13, 1)), // air hose
            FarItem = () => clay
                .Part(Wood).Limb((5, 6, .8), (18, 17, .8))
                .Part(Steel).Polygon((16, 17.5), (24, 22), (19, 14.5)) // harpoon
                .Part(Leather).Oval(11, 10.5, 2.6, 2.4),
            Chest = () => clay.Tint(Leather).Oval(0, 6, 8, 1).Grid(-3, 11, ".333./34443/.333.", Iron),
            Face = () => clay
                .Part(Gold, -.1).Soft().Oval(3, 19.8, 5.4, 5)
                .Part(Aqua).Flat(.4).Soft().Oval(3.4, 19.8, 3.9, 3.7) // round window
                .Grid(1, 21, "KK.KK/KK.KK/...../.KKK.")
                .Grid(1, 23, "WW/W."),
            Hat = () => clay
                .Part(Gold, .2).Limb((1, 26.4, 1.3), (1, 28, 1.7))
                .Part(Gold, .1).Soft().Limb((-5.5, 13.4, 1.4), (6.5, 13.4, 1.4)) // collar
                .Part(Gold).Soft().Oval(-5, 20.5, 1.8, 2.2).Tint(Aqua).Oval(-5, 20.5, 1, 1.2)
                .Grid(-4, 14, "1...1...1", Gold),
        });
    }
}

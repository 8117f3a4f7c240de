/*
 * Describes an armed figure for the Person rig, borrowing its sword and face from the grids in
 * Weapons and Faces, so an edit to either grid shows here too.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Warrior(Clay clay)
    {
        // The shield is centred on NearHand (-6, 7) and hides the hand, because NearItem is the
        // last thing Build draws. Move both together.
        clay.Person(new()
        {
            Top = Blue,
            Sleeve = Steel,
            Trousers = Leather,
            Boots = Leather,
            FarHand = (9, 8),
            NearHand = (-6, 7),
            FarItem = () => clay.Grid(8, 19, Weapons.Sword, Steel, Gold, line: true),
            Chest = () => clay.Tint(Steel).Oval(0, 11, 6, 2.5).Tint(Leather).Oval(0, 5.3, 7, 1),
            Face = () => clay.Grid(1, 17, Faces.Friendly, Skin),
            Hat = () => clay
                .Part(Red).Tube((-8, 17, 1.6), (-7, 23, 2.4), (0, 26, 1.8), (4, 25, .8))
                .Part(Steel).Clip(bottom: 19).Oval(1, 17.5, 7.3, 6.8)
                .Part(Steel, .1).Soft().Limb((-5.5, 18.9, .9), (8, 18.9, .9))
                .Part(Steel, -.2).Limb((-4.8, 13, 1.7), (-4.8, 17, 1.7)),
            NearItem = () => clay.Part(Red).Oval(-6, 7, 5, 5.3).Tint(Gold).Oval(-6, 7, 1.8, 1.9),
        });
    }
}

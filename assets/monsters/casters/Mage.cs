/*
 * Dresses clay.Person as a wizard with a staff, beard and bent hat. Staff and face start from the
 * shared Weapons.Staff and Faces.Friendly patterns, so a change to those shows here too.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Mage(Clay clay)
    {
        // A slash starts a new grid row, so the leading one in the added text keeps its four shaft
        // rows apart from the last row of Weapons.Staff.
        clay.Person(new()
        {
            Top = Purple,
            Robe = true,
            Width = 5,
            FarHand = (9, 8),
            NearHand = (-4, 7),
            FarItem = () => clay.Grid(8, 26, Weapons.Staff + "/..c../..c../..c../..c..", Aqua, Wood, line: true),
            Chest = () => clay
                .Tint(Gold).Oval(0, .5, 9, 1)
                .Patch(Gold).Limb((-4, 6, .8), (4.5, 6, .8)),
            Face = () => clay
                .Part(Orange).Soft().Tube((-3, 20, 2.4), (-5.5, 14, 2.3), (-5, 10, 1.2))
                .Grid(1, 17, Faces.Friendly, Skin),
            Hat = () => clay
                .Part(Purple).Clip(bottom: 21).Tube((1, 22, 6), (0, 26, 4.2), (-3, 30, 2.6), (-8, 32, 1.1))
                .Patch(Gold).Clip(bottom: 21.5, top: 23.5).Oval(1, 22, 6.4, 4)
                .Part(Purple, .1).Oval(1, 21.3, 10, 1.6, -3),
        });
    }
}

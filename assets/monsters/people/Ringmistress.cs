/*
 * Describes a figure with long hair, a burning hoop and a small hat for the Person rig. The hair
 * is split over two callbacks: the mass in Back is drawn before the body, the cap and side lock in
 * Hat after the face.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Ringmistress(Clay clay)
    {
        // Torso keeps its default of 8, so the shoulder is at 12 and the head centre at 17.68. The
        // hoop's outer radii 8 and 8.6 less the cut's 5.8 and 6.4 leave a band 2.2 wide all round.
        // The white oval at FarHand comes last in FarItem to put the glove over the hoop.
        clay.Person(new()
        {
            Top = Crimson, Trousers = Black, Boots = Black, Glove = White,
            FarHand = (9, 12), NearHand = (-6, 8), Legs = 5, Width = 4.4, Arms = 1.8,
            Back = () => clay.Part(Purple, -.15).Blob((-4, 22), (-9, 17), (-10, 9), (-5, 6), (-1, 10), (0, 20)), // hair
            FarItem = () => clay
                .Part(Fire, .2).Glow().Oval(15.5, 17, 8, 8.6).Cut(15.5, 17, 5.8, 6.4) // burning hoop
                .Part(Fire, .1).Glow().Tube((9, 22, 1.4), (8, 26, 1.1), (10, 29, .5))
                .Part(Fire, .1).Glow().Tube((16, 25, 1.4), (15, 28, 1.1), (17, 31, .5))
                .Part(Fire, .1).Glow().Tube((22, 21, 1.4), (24, 24, 1.1), (23, 27, .5))
                .Part(White).Oval(9, 12, 1.9, 1.8),
            Chest = () => clay
                .Part(Crimson).Polygon((-4, 7), (4, 7), (7, 2.5), (2, 3.5), (-2, 3.5), (-8, 2.5)) // skirt
                .Patch(Gold).Limb((-4, 7, .7), (4, 7, .7))
                .Grid(0, 12, "YY/../YY"),
            Face = () => clay.Grid(1, 18, "GK..GK/GK..GK/....../..RR.."),
            Hat = () => clay
                .Part(Purple).Soft().Clip(bottom: 19).Oval(.8, 17.8, 7.3, 6.9).Clip(right: -2.6).Tube((-3, 20, 2.6), (-6, 15, 2.4), (-5, 10, 1.4))
                .Part(Black, .1).Polygon((-1, 24), (5, 25), (5, 31), (-2, 30)).Tint(Red).Limb((-2, 25.4, .9), (6, 26.2, .9)) // small top hat
                .Part(Black, .15).Limb((-4, 23.6, .9), (8, 24.8, .9)),
        });
    }
}

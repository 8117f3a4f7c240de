/*
 * Makes a small, snouted wizard with a tail from clay.Person by setting low Legs, Torso and Head
 * values. Lambdas then add the tail, belt, face, spell scroll and star hat.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void KoboldWizard(Clay clay)
    {
        // The scroll's rolls at y = 14.5 and y = 3 reach half a unit past the sheet on both sides,
        // from -15.5 to -6.5 against -15 to -7. Hat draws only one ear, on the left, where the hat
        // tips. Join(4, 14, 4.6) lies inside the snout's root, so move it along with the snout.
        clay.Person(new()
        {
            Skin = Orange, Top = Purple, Robe = true, Legs = 3, Torso = 7, Head = 6.6, FarHand = (9, 6), NearHand = (-6, 6),
            Back = () => clay.Part(Orange, -.1).Tube((-4, 3, 2.2), (-11, 2, 2), (-16, 5, 1.4), (-15, 11, .6)), // tail
            Chest = () => clay.Tint(Gold).Oval(0, .5, 9, 1.2),
            Face = () => clay
                .Part(Orange, .2).Join(4, 14, 4.6).Blob((1, 16), (8, 16), (14, 14.4), (14.4, 11), (8, 9), (1, 9.6)) // snout
                .Grid(0, 18, "KK...KK/YK...YK/YK...YK").Grid(13, 15, "KK").Grid(5, 12, "KKKKKKKKK/.W..W..W."),
            NearItem = () => clay
                .Part(Bone).Polygon((-15, 14), (-7, 14), (-7, 3), (-15, 3)) // spell scroll
                .Part(Bone, .1).Limb((-15.5, 14.5, 1.5), (-6.5, 14.5, 1.5))
                .Part(Bone, -.1).Limb((-15.5, 3, 1.5), (-6.5, 3, 1.5))
                .Grid(-13, 12, "MM.MM/...../MMMMM/...../M.MMM/...../MMM.."),
            Hat = () => clay
                .Part(Purple, .1).Polygon((-8, 19), (9, 19), (4, 26), (-3, 33), (-9, 32), (-5, 27)) // star hat, slipped over one ear
                .Grid(-3, 26, "...Y./..YYY/...Y./Y....")
                .Part(Purple, .15).Oval(.6, 19, 11, 2.2, -4).Tint(Gold).Limb((-5, 20.4, .6), (6, 19.6, .6))
                .Part(Orange, .1).Polygon((-5, 17), (-13, 21), (-7, 13)), // ear
        });
    }
}

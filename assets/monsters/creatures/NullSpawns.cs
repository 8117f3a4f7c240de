/*
 * Draws a one-eyed creature in a living and an undead form. Both go through Tadpole, which models
 * tail, legs, body, brain and eye, with a flag that picks the eye. The undead form recolours
 * first, then adds bone before and after the shared model.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void NullSpawn(Clay clay) => Tadpole(clay, blind: false);

    public static void UndeadNullSpawn(Clay clay)
    {
        clay.Recolour((Purple, Rot), (Pink, Olive));
        // Drawn ahead of the body, which then covers the limb's inner end.
        clay.Part(Bone).Limb((-4, 20, 1.2), (-10, 26, .9)).Oval(-10.8, 26, 1.6, 1.4).Oval(-9.6, 27.4, 1.4, 1.3); // a bone sticks out
        Tadpole(clay, blind: true);
        clay.Grid(-8, 11, "4444/..../4444", Bone);
    }

    private static void Tadpole(Clay clay, bool blind)
    {
        clay.Part(Purple, -.1).Tube((-5, 9, 3.6), (-12, 5, 2.6), (-18, 8, 1.8), (-19, 14, .6)); // tail
        clay.Part(Purple, -.35).Limb((4, 5, 2), (5, 1.8, 1.6)).Limb((5, 1.3, 1.3), (9, 1.2, 1.2)); // far leg
        clay.Part(Purple).Oval(0, 12, 10, 9); // body
        clay.Part(Pink, .1).Soft().Blob((-9, 16), (-7, 21), (-3, 23.4), (1, 22.6), (5, 23), (9, 19), (9, 16), (0, 18)); // brain
        clay.Grid(-6, 22, "..11...11../.1..1.1..1./...1...1..1/.11..1..1..", Pink);
        // The blind eye gets a pale iris and cracks around it but no pupil; the seeing one gets a
        // pupil with a glint.
        if (blind) clay.Part(White).Soft().Oval(3, 13, 4.6, 4.6).Tint(Ice, -.3).Oval(4, 13, 2.6, 2.6).Grid(-1, 17, "1....../.1...../......./......./......./.....1./......1", Rot);
        else clay.Part(White, .3).Soft().Oval(3, 13, 4.6, 4.6).Tint(Aqua).Oval(4, 13, 3, 3).Grid(4, 15, "KKW/KKK/KKK/KKK");
        clay.Grid(0, 7, "K.....K/.KKKKK./..W.W..");
        clay.Part(Purple, .05).Join(-3, 5, 2.4).Limb((-3, 5, 2.2), (-3, 1.9, 1.7)).Limb((-3, 1.4, 1.4), (1.4, 1.2, 1.2)); // near leg
    }
}

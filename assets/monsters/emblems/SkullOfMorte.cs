/*
 * Shapes a painted skull with an iron crown and a dagger in its teeth. Jaw and skull come first,
 * the dagger crosses them, and the front teeth follow last so that they bite over the blade.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void SkullOfMorte(Clay clay)
    {
        clay.Part(Bone, -.15).Blob((-4, 9), (-3, 3), (4, .4), (11, 2), (13, 9)); // lower jaw
        clay.Grid(0, 5, "0.0.0.0.0/0.0.0.0.0", Bone);
        clay.Part(Bone).Blob((-13, 15), (-11, 25), (-2, 30), (8, 28.5), (14, 22), (14, 13), (11, 9.4), (3, 8.6), (-6, 8.8), (-11, 10)); // skull
        clay.Tint(Red).Limb((1, 9, 1.1), (3, 29, 1.1)).Limb((-8, 12, .9), (-3, 15, .9)).Limb((-9, 15, .9), (-4, 18, .9)); // war paint
        clay.Part(Black).Flat(0).Soft().Oval(0, 18, 3.8, 4.2).Part(Black).Flat(0).Soft().Oval(10.4, 18, 2.8, 4);
        clay.Grid(-1, 19, "RR/RY").Grid(10, 19, "RR/RY").Grid(6, 13, ".K/KK");
        clay.Part(Iron).Polygon((-11.6, 24), (-14, 34), (-8, 30), (-4, 37), (1, 31), (6, 37), (9, 30), (14.6, 33), (13, 23), (8, 26.6), (0, 28), (-7, 27)); // iron crown
        // The stones fall at x -8, 1 and 10, close under the dips between the crown's spikes.
        clay.Grid(-8, 29, "R........R........R", Iron);
        // Clipping at 8.6 darkens just the lower part of the blade, which leaves an edge along its
        // length.
        clay.Part(Steel, .1).Polygon((-3, 10), (15, 10.6), (20, 8.6), (15, 7), (-3, 7)).Tint(Steel, -.5).Clip(top: 8.6).Oval(8, 7, 14, 2); // dagger between the teeth
        clay.Part(Gold).Limb((-4, 5, .9), (-4, 12, .9)).Part(Leather).Limb((-6, 8.5, 1.2), (-11, 8.5, 1.2));
        clay.Grid(0, 11, "W.W.W.W.W.W").Grid(0, 8, "W.W.W.W.W");
        clay.Hover(3);
    }
}

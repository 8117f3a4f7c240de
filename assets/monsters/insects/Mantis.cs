namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Mantis(Clay clay)
    {
        clay.Part(Green, -.4).Limb((-2, 13, 1), (3, 8, .8)).Limb((3, 8, .8), (4, 1, .6)); // far middle leg
        clay.Part(Green, -.4).Limb((-8, 11, 1), (-5, 7, .8)).Limb((-5, 7, .8), (-5, 1, .6)); // far hind leg
        clay.Part(Lime, -.2).Limb((5, 23, 1.5), (14, 26, 1.4)); // far arm
        clay.Part(Lime, -.2).Tube((14, 26, 1.6), (18, 20, 1.3), (16, 13, .5)); // far scythe
        clay.Part(Green).Tube((-1, 14, 2.8), (-8, 11, 3.8), (-16, 7, 2.6), (-21, 4, .8)); // abdomen
        clay.Part(Lime, .1).Soft().Blob((-1, 17), (-9, 15), (-22, 7), (-14, 8), (-4, 12)); // wing case
        clay.Part(Green).Tube((0, 14, 2.4), (2, 20, 2), (5, 25, 2)); // neck
        clay.Part(Lime, .1).Polygon((1, 29), (11, 30), (7, 23)); // head
        clay.Part(Lime, .1).Blob((1, 28), (3, 32), (8, 32.5), (12, 30), (9, 25), (6, 23));
        clay.Part(Red, .2).Oval(3, 30, 2.1, 2.5); // eye
        clay.Part(Red, .2).Oval(11, 30, 1.9, 2.3); // eye
        clay.Grid(3, 31, "W"); // shine
        clay.Grid(11, 31, "W"); // shine
        clay.Grid(6, 26, "KK"); // mouth
        clay.Part(Green).Soft().Tube((5, 32, .6), (4, 37, .5), (0, 39, .5)); // feeler
        clay.Part(Green).Soft().Tube((9, 32, .6), (11, 37, .5), (15, 38, .5)); // feeler
        clay.Part(Green).Limb((0, 13, 1.1), (-4, 8, .9)).Limb((-4, 8, .9), (-2, 1, .7)); // near middle leg
        clay.Part(Green).Limb((-8, 11, 1.1), (-13, 7, .9)).Limb((-13, 7, .9), (-12, 1, .7)); // near hind leg
        clay.Part(Lime, .1).Limb((3, 20, 1.7), (10, 21, 1.6)); // near arm
        clay.Part(Lime, .2).Tube((10, 22, 1.9), (15, 15, 1.5), (12, 8, .5)); // near scythe
        clay.Grid(10, 17, "0./.0/0./.0", Green); // its teeth
    }
}

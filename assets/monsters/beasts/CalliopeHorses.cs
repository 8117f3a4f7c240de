/*
 * Models two carousel horses with one local function, called once for each. Horse places nearly
 * everything relative to x and y, so a horse moves as a whole, while its pole still reaches down
 * to the ground. MonsterArt finds the public method by reflection and names the picture
 * "calliope_horses" after it, so renaming the method renames the picture.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Two horses that left their carousel: one up, one down.</summary>
    public static void CalliopeHorses(Clay clay)
    {
        // The raised horse comes first and a little darker, so the lower one stands in front of
        // it.
        Horse(10, 24, Blue, Gold, -.1);
        Horse(-9, 3, White, Red, 0);

        void Horse(double x, double y, Material coat, Material saddle, double lighter)
        {
            clay.Part(saddle, lighter - .1).Tube((x - 13, y + 15, 1.8), (x - 19, y + 14, 2.8), (x - 20, y + 7, 2), (x - 22, y + 3, .5)); // tail
            // Far legs are .4 darker than the coat and come before the body, which covers their
            // upper ends.
            clay.Part(coat, lighter - .4).Limb((x + 8, y + 12, 2.6), (x + 15, y + 11, 1.9)).Limb((x + 15, y + 11, 1.7), (x + 15, y + 5, 1.3)); // far legs
            clay.Part(coat, lighter - .4).Limb((x - 8, y + 11, 2.6), (x - 14, y + 6, 1.8)).Limb((x - 14, y + 6, 1.6), (x - 18, y + 2, 1.2));
            clay.Part(coat, lighter).Blob((x - 14, y + 13), (x - 10, y + 19), (x, y + 17.6), (x + 8, y + 20),
                (x + 11, y + 14), (x + 7, y + 9), (x - 2, y + 9.6), (x - 10, y + 8)); // body
            // Both limbs of a leg share the point of the knee, here x + 11, y + 7; move it in both
            // or the leg breaks apart.
            clay.Part(coat, lighter).Join(x + 5, y + 12, 5).Limb((x + 5, y + 11, 3), (x + 11, y + 7, 2)).Limb((x + 11, y + 7, 1.8), (x + 7, y + 3, 1.4)); // near legs
            clay.Part(Gold, lighter).Limb((x + 6.6, y + 2.4, 1.5), (x + 5, y + 1, 1.4));
            clay.Part(coat, lighter).Join(x - 10, y + 12, 6).Limb((x - 10, y + 11, 3.4), (x - 7, y + 5, 2)).Limb((x - 7, y + 5, 1.8), (x - 12, y + 2, 1.4));
            clay.Part(Gold, lighter).Limb((x - 12.6, y + 1.6, 1.5), (x - 14.6, y + 1, 1.3));
            clay.Part(coat, lighter).Join(x + 7, y + 17, 5.5).Limb((x + 7, y + 17, 4.4), (x + 13, y + 26, 3)); // neck
            clay.Part(coat, lighter).Polygon((x + 10, y + 30), (x + 10, y + 36), (x + 14, y + 32)); // ear
            clay.Part(coat, lighter + .1).Join(x + 12, y + 26, 3).Blob((x + 9, y + 28), (x + 11, y + 32), (x + 15, y + 31.6), (x + 21, y + 27), (x + 22, y + 23.6), (x + 18, y + 22.6), (x + 13, y + 25)); // head
            clay.Grid(x + 13, y + 31, "WWWW/WRKW/WWWW"); // mad eye
            clay.Grid(x + 18, y + 25, "KKKK/WKWK");
            clay.Part(saddle, lighter + .1).Soft().Tube((x + 11, y + 34, 1.6), (x + 6, y + 30, 2.6), (x + 4, y + 24, 2.2), (x + 1, y + 20, .8)); // mane
            clay.Part(Gold, lighter).Soft().Limb((x + 9, y + 24, 1), (x + 16, y + 22, 1)); // bridle
            clay.Part(saddle, lighter).Soft().Blob((x - 7, y + 20), (x + 4, y + 20), (x + 4, y + 12), (x - 1, y + 10.6), (x - 7, y + 12)); // saddle
            clay.Tint(Gold).Limb((x - 7, y + 12.6, .9), (x - 1, y + 11.4, .9)).Limb((x - 1, y + 11.4, .9), (x + 4, y + 12.6, .9));
            // The upper pole starts at the saddle and the lower one ends at the belly, so flank
            // and saddle stay uncovered.
            clay.Part(Gold, lighter + .1).Limb((x - 1.5, y + 19, 1.2), (x - 1.5, y + 38, 1.2)).Part(Gold, lighter + .2).Oval(x - 1.5, y + 39, 2, 2); // pole
            // Four marks of the twist go down the pole in steps of 4, from y + 36 to y + 24.
            for (int i = 0; i < 4; i++) clay.Grid(x - 3, y + 36 - i * 4, "1../.1.", Gold);
            // The foot of the pole has a fixed height, so its length follows y: it ends at 32 for
            // the raised horse and at 11 for the lower.
            clay.Part(Gold, lighter).Limb((x - 1.5, 1, 1.2), (x - 1.5, y + 8, 1.2)).Part(Gold, lighter).Limb((x - 5, .9, 1), (x + 2, .9, 1));
        }
    }
}

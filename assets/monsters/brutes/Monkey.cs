namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Monkey(Clay clay)
    {
        clay.Part(Fur, -.1).Tube((-4, 3, 1.2), (-10, 2.4, 1.2), (-13, 7, 1.1), (-10, 11, 1), (-7.6, 8.6, .8)); // curled tail
        clay.Part(Fur, -.3).Limb((3, 4, 1.8), (5, 1.6, 1.5)).Limb((5, 1.2, 1.2), (7.6, 1.2, 1.1)); // far leg
        clay.Part(Gold, -.1).Oval(10, 8.4, 1.6, 4.4, -14); // far cymbal
        clay.Part(Fur, -.2).Limb((3, 8, 1.5), (8, 8, 1.3));
        clay.Part(Fur).Oval(0, 6, 4.2, 4.6).Tint(Tan, .1).Oval(1.2, 5.4, 2.4, 3); // body
        clay.Part(Fur).Limb((-2, 3.4, 2), (-1, 1.5, 1.6)).Limb((-1, 1.2, 1.2), (2, 1.2, 1.1)); // near leg
        clay.Part(Tan).Oval(-5, 13.4, 2, 2.2).Oval(7, 13.6, 1.5, 1.9); // ears
        clay.Part(Fur, .1).Oval(1, 13.6, 5.2, 4.6); // head
        clay.Part(Skin, .2).Soft().Blob((-1, 15), (1, 16), (3, 15), (5, 16), (6.2, 14), (5.6, 10.6), (3, 9.6), (0, 10.8));
        clay.Grid(1, 15, "KK.KK/WK.WK/...../KKKKK/.WWW.");
        clay.Part(Red).Polygon((-1.6, 17.4), (4, 17.4), (3.4, 21), (-1, 21)); // fez
        clay.Part(Gold).Soft().Limb((1, 21.4, .7), (-2.4, 20.6, .6)).Limb((-2.4, 20.6, .6), (-2.8, 18.6, .8));
        clay.Part(Fur, .1).Join(-3, 8, 2).Limb((-3, 8, 1.7), (-1, 5.6, 1.4)).Limb((-1, 5.6, 1.3), (3, 6.6, 1.2)); // near arm
        clay.Part(Gold, .1).Oval(5, 7, 1.7, 4.6, 14); // near cymbal
    }
}

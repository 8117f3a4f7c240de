/*
 * Shapes a hovering winged monkey in vest and hat, from far wing to near wing. Far limbs come
 * before the vest and near ones after it, and the far ones are given lower shade numbers.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void FlyingMonkey(Clay clay)
    {
        clay.FeatherWing(White, shoulder: (4, 14), wrist: (11, 22), length: (11, 6), angle: (68, -20), radius: 1.7, lighter: -.3, cover: Gray);
        clay.Part(Fur, -.1).Tube((-3, 6, 1.3), (-9, 4, 1.2), (-13, 7, 1.1), (-12, 12, 1), (-9, 11, .8)); // tail
        clay.Part(Fur, -.3).Limb((3, 6, 2), (7, 3, 1.6)).Oval(8.6, 2.4, 2, 1.3); // far leg
        clay.Part(Fur, -.2).Limb((4, 12, 1.8), (10, 10, 1.5)).Oval(11, 10, 1.8, 1.7); // far arm
        clay.Part(Red).Blob((-4.5, 15), (4, 15), (5, 9), (3, 4.5), (-3, 4.5), (-5, 9)); // vest
        clay.Tint(Gold).Limb((1, 4, .6), (1.6, 15, .6));
        clay.Part(Fur).Limb((-2, 5, 2.2), (1, 2, 1.7)).Oval(2.4, 1.2, 2.2, 1.3); // near leg
        // Ears go on before the head, whose edge hides their inner sides so that they seem to grow
        // from behind it.
        clay.Part(Tan).Oval(-5.4, 19.6, 2.6, 2.8).Oval(8, 20, 1.8, 2.2); // ears
        clay.Part(Fur, .1).Oval(1.4, 20, 6.2, 5.6); // head
        clay.Part(Skin, .2).Soft().Blob((-1, 22), (1.4, 23), (3.5, 21.8), (6, 23), (7.6, 21), (7.4, 16.5), (3.6, 14.8), (0, 16.6)); // face
        clay.Grid(1, 22, "KK.KK/WK.WK/...../.1.1./K...K/.KKK.", Skin);
        clay.Part(Blue).Polygon((-1.5, 25), (4.5, 25), (4, 29), (-1, 29)).Tint(Gold).Limb((-1, 26, .7), (4.6, 26, .7)); // small hat
        clay.Part(Gold).Soft().Oval(1.6, 29.6, 1.3, 1.1);
        clay.Part(Fur, .1).Join(-4, 13, 2).Limb((-4, 13, 2), (-8, 9, 1.6)).Oval(-9, 8, 1.9, 1.8); // near arm
        // Its shoulder at (-3, 14) is almost that of the near arm, so being last lets the wing
        // cover the joint.
        clay.FeatherWing(White, shoulder: (-3, 14), wrist: (-10, 23), length: (12, 7), angle: (112, 205), radius: 1.8, cover: Gray);
        clay.Hover(7);
    }
}

/*
 * Draws three coin stacks, with an eye coin above the middle one, using the local functions Stack
 * and Hand. The far arm comes first and the near arm last, so the stacks stand between them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Three stacks of coins, the tallest of which looks back.</summary>
    public static void Coins(Clay clay)
    {
        clay.Part(Gold, -.2).Limb((12, 12, 1.3), (16, 16, 1.2)); // far arm
        Hand(17, 18, -.1);
        Stack(11, 4, 5.4, -.1);
        Stack(-11, 3, 5.4, 0);
        Stack(0, 6, 6.4, .05);
        clay.Part(Gold, .15).Oval(0, 27, 7, 7).Part(White, .35).Soft().Oval(.8, 27, 4.8, 4.2).Tint(Green).Oval(1.8, 27, 2.7, 2.7); // top coin is an eye
        clay.Grid(2, 29, "KK/KK/KK/KK");
        clay.Grid(-4, 13, "KKKKKKKKK/KWKWKWKWK/.KKKKKKK.");
        clay.Part(Gold, .1).Limb((-12, 10, 1.3), (-17, 13, 1.2)); // greedy near arm
        Hand(-18, 15, .1);

        void Stack(double x, int coins, double half, double lighter)
        {
            // Odd coins shift .4 right and are .3 lighter, even ones shift .4 left, which keeps
            // neighbours apart. Coins rise by 2.8: six of them have centres from 2 to 16.
            for (int i = 0; i < coins; i++)
                clay.Part(Gold).Flat(.6 + i % 2 * .3 + lighter).Oval(x + i % 2 * .8 - .4, 2 + i * 2.8, half, 2.6);
            clay.Part(Gold, .2).Flat(.9).Soft().Oval(x + .2, coins * 2.8 - .2, half - 1, 1.5);
        }

        void Hand(double x, double y, double lighter)
        {
            clay.Part(Gold, lighter).Oval(x, y, 2.3, 2.1);
            // Three fingers fan out, from 1.4 apart at the palm to 2.2 apart at the tips.
            for (int i = -1; i <= 1; i++) clay.Part(Gold, lighter).Soft().Limb((x + i * 1.4, y + 1, .9), (x + i * 2.2, y + 4, .7));
        }
    }
}

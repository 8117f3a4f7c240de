namespace Assets;

public static class Wings
{
    extension(Clay clay)
    {
        /// <summary>
        /// Feathers hang from the arm between shoulder and wrist, a shorter lighter row on top of them.
        /// Lengths and angles (0: to the right, 90: up) are those of the feather at the wrist and of the one at the shoulder.
        /// </summary>
        public void FeatherWing(Material material, (double X, double Y) shoulder, (double X, double Y) wrist,
            (double Wrist, double Shoulder) length, (double Wrist, double Shoulder) angle,
            int feathers = 7, double radius = 1.7, double lighter = 0, Material? tips = null, Material? cover = null)
        {
            FeatherRow(feathers, 1, .3, material);
            FeatherRow(Math.Max(3, feathers - 2), .5, .6, cover ?? material);
            clay.Part(cover ?? material).Flat(.9 + lighter).Soft()
                .Limb((shoulder.X, shoulder.Y, radius * 1.3), (wrist.X, wrist.Y, radius * 1.1));

            void FeatherRow(int count, double part, double light, Material of)
            {
                for (int i = count - 1; i >= 0; i--)
                {
                    double along = i / (count - 1.0);
                    double x = wrist.X + (shoulder.X - wrist.X) * along, y = wrist.Y + (shoulder.Y - wrist.Y) * along;
                    double turn = (angle.Wrist + (angle.Shoulder - angle.Wrist) * along) * Math.PI / 180;
                    double reach = (length.Wrist + (length.Shoulder - length.Wrist) * along) * part;
                    double endX = x + Math.Cos(turn) * reach, endY = y + Math.Sin(turn) * reach;
                    clay.Part(of).Flat(light + lighter).Soft().Limb((x, y, radius), (endX, endY, radius * .85));
                    if (part == 1 && tips is { } tip) clay.Tint(tip).Oval(endX, endY, radius * 2, radius * 2);
                }
            }
        }

        /// <summary>Skin between the finger tips, its edge drawn in towards the wrist, thin bones on top.</summary>
        public void BatWing(Material bone, Material skin, (double X, double Y) shoulder, (double X, double Y) wrist,
            (double X, double Y)[] tips, double lighter = 0)
        {
            const double drawnIn = .28;
            var edge = new List<(double X, double Y)> { shoulder, wrist };
            for (int i = 0; i < tips.Length; i++)
            {
                edge.Add(tips[i]);
                if (i + 1 == tips.Length) break;
                double middleX = (tips[i].X + tips[i + 1].X) / 2, middleY = (tips[i].Y + tips[i + 1].Y) / 2;
                edge.Add((middleX + (wrist.X - middleX) * drawnIn, middleY + (wrist.Y - middleY) * drawnIn));
            }
            clay.Part(skin, lighter).Polygon([.. edge]);
            foreach (var (x, y) in tips) clay.Patch(bone, lighter).Limb((wrist.X, wrist.Y, .8), (x, y, .5));
            clay.Part(bone, lighter + .1).Soft().Limb((shoulder.X, shoulder.Y, 1.6), (wrist.X, wrist.Y, 1.2));
        }
    }
}

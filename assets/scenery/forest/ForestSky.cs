/*
 * Paints a seamless sky with five clouds; the gradient has to come first, or it would cover them.
 */
namespace Assets;

public static class ForestSky
{
    public static Painting Paint(Landscape land)
    {
        var sky = Painting.Seamless(384, 300);
        sky.Sky(land.Sky, 0, sky.Height / 1.02f);
        sky.Cloud(60, 175, 70, land.Cloud, 3);
        sky.Cloud(214, 150, 96, land.Cloud, 8);
        sky.Cloud(130, 205, 60, land.Cloud, 5);
        sky.Cloud(320, 186, 74, land.Cloud, 9);
        sky.Cloud(300, 90, 90, land.Cloud, 4);
        return sky.Close();
    }
}

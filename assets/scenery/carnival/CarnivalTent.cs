namespace Assets;

/// <summary>A round tent with a lit entrance and a pennant.</summary>
public static class CarnivalTent
{
    public static Painting Paint(int width, int up, float haze, uint[] colours)
    {
        var stand = new CarnivalStand(width, up, haze);
        var picture = stand.Painting;
        uint[] cloth = stand.Hazy(colours), cream = stand.Hazy(CarnivalColours.Cream);
        int middle = width / 2, eaves = up - 14;
        for (int y = 12; y < stand.Foot; y++)
        {
            float down = (y - 12) / (float)(eaves - 12);
            float half = y < eaves ? 2 + (width / 2f - 5) * (down * .55f + down * down * .45f) : width / 2f - 7;
            CarnivalCloth.TentRow(picture, middle, y, half, cloth, cream, 10, inShadow: y >= eaves && y < eaves + 4);
        }
        for (int x = 4 - middle; x <= middle - 4; x++)
        {
            int within = (x + 200) % 8;
            picture.Column(middle + x, eaves, within is < 2 or > 6 ? 2 : 4, (x + 200) / 8 % 2 == 0 ? cream[3] : cloth[2]);
        }
        picture.Polygon(stand.Hazy(CarnivalColours.Wood[0]), (middle, eaves + 6), (middle - 10, stand.Foot), (middle + 10, stand.Foot));
        picture.Polygon(stand.Hazy(Palette.Gold[2]), (middle, eaves + 13), (middle - 6, stand.Foot), (middle + 6, stand.Foot));
        picture.Column(middle, 1, 12, stand.Hazy(CarnivalColours.Wood[4]));
        picture.Polygon(cloth[3], (middle + 1, 1), (middle + 12, 4), (middle + 1, 7));
        for (int x = 6; x < width - 6; x += 9) stand.Bulb(x, eaves - 2);
        return picture;
    }
}

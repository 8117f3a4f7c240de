using Engine;

namespace Vostle;

/// <summary>
/// A tool for whoever draws: turns a palette into a table. Each row of the palette begins with a key colour, and its red names the row of the table,
/// where that colour's replacement for each biome is found.
/// </summary>
public sealed class PaletteConverter : Component
{
    public Picture src_texture;
    /// <summary>The table, 256 x 256 pixels large.</summary>
    public Picture dst_texture;
    public int num_biomes = 4;

    protected override void Started()
    {
        Array.Clear(dst_texture.Pixels);
        for (int i = 0; i < src_texture.Height; i++)
        {
            uint key = src_texture[0, i];
            if (key >> 24 == 0) continue;
            int red = (int)(key & 0xff);
            for (int j = 0; j <= num_biomes; j++) dst_texture[j, red] = src_texture[j, i];
        }
        Storage.Write("gui_lookup_255.png", Png.Write(dst_texture));
    }
}

/*
 * Registers the outpost's ground, background, sections and flag. It passes no lantern callback, so
 * trees stay bare, and the vines come from the swamp's own atlas.
 */
namespace Vostle;

public sealed class SwampOutpostGenerator : ChunkGenerator
{
    private const string atlas = "swamp_outpost";

    public SwampOutpostGenerator()
    {
        AddFullCoverageGenerator(atlas, "ground_tile_bg", 0, -4, 0.16f);
        AddRow(Defs(atlas, 0, -3, "ground_tile_texture"), Below(0.16f, 0.5f));
        AddFullCoverageGenerator(atlas, "swamp_bg_tile", -30, -30, 1.935f);
        generators.Add(new SwampSections(atlas).Place);
        SwampGenerator.AddVines(this);
        AddOutpostFlag();
    }
}

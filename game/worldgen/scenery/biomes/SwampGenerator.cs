/*
 * Registers the swamp's ground, background row, grave and tree sections and vines. SwampSections
 * calls HangLantern back for each tree it places, and the outpost generator reuses AddVines.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class SwampGenerator : ChunkGenerator
{
    private const string atlas = "swamp", chapel = "bg_tile_3";

    private readonly ChunkResidentDef
        lantern = Def(atlas, "lantern_sticker", 0, -1), peelable_lantern = new(Templates.Get("world/swamp/peelable_lantern"), 20, 26, 0, -1);
    private readonly bool is_boss;

    public SwampGenerator(bool is_boss)
    {
        this.is_boss = is_boss;
        AddFullCoverageGenerator(atlas, "ground_tile_bg", 0, -4, 0.16f);
        AddRow(Defs(atlas, 0, -3, "ground_tile_texture"), Below(0.16f, 0.5f));
        generators.Add(Showing(Row(Defs(atlas, -30, -30, "bg_tile_1", "bg_tile_2", chapel, "bg_tile_4"), static () => 2.05f), chapel));
        generators.Add(new SwampSections(atlas, HangLantern).Place);
        AddVines(this);
    }

    /// <summary>Hangs vines over a swamp or its outpost.</summary>
    public static void AddVines(ChunkGenerator generator) => generator.AddHanging(Defs(atlas, 45, 45, "vine_fg_1", "vine_fg_2"), 1.6f, 0.6f, 0.1f);

    private ChunkResident? HangLantern(ChunkResident tree, CryptoRandom random)
    {
        if (random.NextDouble() >= 0.25) return null;
        // After the 1 in 4 draw above, each kind has a chance of 0.125; a boss swamp gets only the
        // plain lantern.
        var def = is_boss || random.NextDouble() < 0.5 ? lantern : peelable_lantern;
        // Takes back the h / 200 by which SwampSections raised the tree, so the lantern ends up
        // 0.12 above the row whatever the tree's height.
        return new(def, ChunkGeneratorFuns.PixelAlign(tree.starting_position - new Vector2(EngineRandom.Range(-0.5f, 0.5f), tree.def.h / 200 - 0.12f)));
    }
}

namespace Vostle;

public sealed class BossesTutorial() : Remark(
    "bosses", "An Old God stands guard at the end of each tribal territory. The Beasts may be uncivilized, but The Great Sphinx is not.", 8)
{
    private WorldChunk? seen;
    private bool is_boss;

    protected override bool IsTime()
    {
        if (Map is not { } map) return false;
        if (map != seen) (seen, is_boss) = (map, BiomeIDHelpers.IsBoss(map.GetBiome()));
        return is_boss;
    }
}

using Engine;

namespace Assets;

/// <summary>What is seen while the game starts: a party that sets out in the morning. The lowest 70 rows stay dark for the bar.</summary>
public sealed class LoadingArt : IArtSource
{
    public string Texture => "loading";

    public IEnumerable<Art> All() => [new("loading", "loader_background", Background), .. new[] { "snail", "wizard", "toad", "griffin", "warrior" }.Select(Walker)];

    /// <summary>They stand apart, since they walk.</summary>
    private static Art Walker(string kind)
    {
        var body = new Lazy<Sculpture>(() => MonsterArt.Sculpt(MonsterArt.Recipes()[kind]));
        return new("loading", "loader_" + kind, () => body.Value.Picture) { LatePivot = () => ((float)body.Value.Ground.X, (float)body.Value.Ground.Y) };
    }

    private static Picture Background()
    {
        var land = ForestColours.Forest;
        var title = Lettering.Title("VOSTLE");
        var clouds = new Painting(270, 220);
        clouds.Cloud(118, 150, 84, land.Cloud, 5);
        clouds.Cloud(196, 196, 70, land.Cloud, 8);
        return Vista.Forest(270, 480, 390, land)
            .Lay(clouds.Picture, 0, 0)
            .Stand(ForestMiddleTree.Paint(land).Picture, 190, 143)
            .Stand(LeafyTree.LowCrowned(land).Picture, 4, 194)
            .Stand(LeafyTree.HighCrowned(land).Picture, 268, 194)
            .Foreground(land, 375)
            .Lay(title, (270 - title.Width) / 2, 34)
            .Picture;
    }
}

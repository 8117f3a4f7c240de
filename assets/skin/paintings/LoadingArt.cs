using Engine;

namespace Assets;

/// <summary>What is seen while the game starts: a party that sets out in the morning. The lowest 70 rows stay dark for the bar.</summary>
public sealed class LoadingArt : IArtSource
{
    public string Texture => "loading";

    public IEnumerable<Art> All() => [new("loading", "loader_background", Background)];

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
            .Monster("snail", 44, 47)
            .Monster("wizard", 82, 38)
            .Monster("toad", 118, 47)
            .Monster("griffin", 158, 38)
            .Monster("warrior", 202, 45)
            .Foreground(land, 375)
            .Lay(title, (270 - title.Width) / 2, 34)
            .Picture;
    }
}

using Engine;

namespace Assets;

/// <summary>Everything that is one hand-placed picture with a ring: currencies, arrows, signs on buttons and over the world. "icon_" and its name.</summary>
public sealed class SignArt : IArtSource
{
    public static readonly Dictionary<string, string[]> Grids =
        GridFile.Read("icons/signs.txt").Concat(GridFile.Read("icons/things.txt")).ToDictionary(sign => sign.Name, sign => sign.Rows);

    private static readonly string[] besideMonsters = ["purse", "bag", "chest"];

    // the coin beside a price on a button has no room for its ring
    private static readonly string[] ringless = ["gold_small"];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        foreach (string name in Grids.Keys)
        {
            if (besideMonsters.Contains(name)) yield return new(Shelves.Characters, name, () => Sign(name));
            else if (name == "formations_drop") yield return new("drops_atlas", name, () => Sign(name));
            else yield return new(Shelves.Gui, "icon_" + name, () => Sign(name));
        }
        yield return new(Shelves.Gui, "icon_previous", () => Sign("next").Mirrored());
        yield return new(Shelves.Gui, "icon_refill_turned", () => Sign("refill").Turned());
        yield return new(Shelves.Characters, "coin", () => Sign("gold"));

        foreach (var status in GridFile.Read("icons/status.txt")) yield return new(Shelves.Characters, status.Name, () => Status(status));
        yield return new(Shelves.Gui, "no_icon", () => Status(GridFile.Read("icons/status.txt").Single(status => status.Name == "no_icon")));
    }

    public static Picture Sign(string name)
    {
        var sign = Drawing.Picture(string.Join('/', Grids[name]));
        return ringless.Contains(name) ? sign : sign.Outlined();
    }

    private static Picture Status(GridPicture status) => TraitArt.Tile(TraitFamily.Of(status.Section), status.Rows);
}

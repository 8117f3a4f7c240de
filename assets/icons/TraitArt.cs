using Engine;

namespace Assets;

/// <summary>The tiles of all traits and the marks of a monster's slots, 14 x 14.</summary>
public sealed class TraitArt : IArtSource
{
    private const int Size = 14;

    public string Texture => "main";

    public static List<GridPicture> Traits => GridFile.Read("icons/traits.txt");

    public IEnumerable<Art> All() => Traits
        .Select(trait => new Art(Shelves.Gui, trait.Name, () => Tile(TraitFamily.Of(trait.Section), trait.Rows)))
        .Append(new(Shelves.Gui, "trait_slot_open", () => Slot(open: true)))
        .Append(new(Shelves.Gui, "trait_slot_closed", () => Slot(open: false)));

    /// <summary>A picture of 10 x 10 on its family's tile, parted from it by a ring that is lit like everything else.</summary>
    public static Picture Tile(TraitFamily family, string[] rows)
    {
        var art = new Picture(Size, Size);
        art.Grid(2, 2, rows, Palette.Letter);
        var tile = new Picture(Size, Size);
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                if (!InTile(family.Frame, x, y)) continue;
                bool lit = art.Full(x, y + 1) || art.Full(x + 1, y), shaded = art.Full(x, y - 1) || art.Full(x - 1, y);
                tile[x, y] = !InField(family.Frame, x, y) ? Palette.Outline
                    : art.Full(x, y) ? art[x, y]
                    : shaded || (lit && family.Frame == TraitFrame.Dark) ? family.Deep
                    : lit ? family.Low
                    : Ground(family, x, y);
            }
        return tile;
    }

    /// <summary>How far row y steps in at each side.</summary>
    private static int Step(TraitFrame frame, int y) => frame switch
    {
        TraitFrame.Shield => y switch { 0 or 11 => 1, 12 => 2, 13 => 4, _ => 0 },
        TraitFrame.Round => Math.Min(y, Size - 1 - y) switch { 0 => 3, 1 or 2 => 1, _ => 0 },
        _ => y is 0 or Size - 1 ? 1 : 0,
    };

    private static bool InTile(TraitFrame frame, int x, int y) => y is >= 0 and < Size && x >= Step(frame, y) && x < Size - Step(frame, y);

    private static bool InField(TraitFrame frame, int x, int y) =>
        InTile(frame, x, y) && InTile(frame, x - 1, y) && InTile(frame, x + 1, y) && InTile(frame, x, y - 1) && InTile(frame, x, y + 1);

    private static uint Ground(TraitFamily family, int x, int y)
    {
        bool top = !InField(family.Frame, x, y - 1), low = !InField(family.Frame, x, y + 1);
        bool side = !InField(family.Frame, x - 1, y) || !InField(family.Frame, x + 1, y);
        if (family.Frame == TraitFrame.Dark) return low ? family.Low : top || side ? family.Fill : family.Deep;
        return top ? family.Light : low ? family.Low : family.Fill;
    }

    /// <summary>A slot without a trait: an empty one, or only a dot where this monster will never have one. Neither is as loud as a trait.</summary>
    private static Picture Slot(bool open)
    {
        var ink = Palette.Ink;
        var slot = new Picture(Size, Size);
        if (open)
        {
            slot.Stepped(1, 1, Size - 2, Size - 2, ink[0], 1);
            slot.Fill(2, 2, Size - 4, Size - 4, ink[1]);
        }
        else slot.Stepped(6, 6, 3, 3, ink[1], 1);
        return slot;
    }
}

/*
 * Paints the icon at 32 x 32 in layers, first the frame, then the field and the banner, and
 * enlarges it four times to 128 x 128 before it is written as a PNG.
 */
using Engine;

namespace Assets;

/// <summary>The picture of the program's window: the party's banner on the frame's wood.</summary>
public sealed class ProgramIcon : IFileSource
{
    public IEnumerable<BakedFile> Files() => [new("icon.png", () => Png.Write(Draw()))];

    private static Picture Draw()
    {
        const int size = 32, zoom = 4;
        var wood = Palette.Wood;
        var icon = new Picture(size, size);
        icon.Stepped(0, 0, size, size, Palette.Outline, 3, 2, 1);
        icon.Stepped(1, 1, size - 2, size - 2, wood[2], 3, 2, 1);
        icon.Row(4, 1, size - 8, wood[4]);
        icon.Row(4, size - 2, size - 8, wood[0]);
        icon.Stepped(4, 4, size - 8, size - 8, Palette.Outline, 1);
        icon.Fill(5, 5, size - 10, size - 10, Palette.Ink[3]);
        icon.Fill(5, 5, size - 10, 2, Palette.Ink[2]);
        // `Single` throws unless exactly one art bears this name, so renaming it in
        // `NavigationArt` stops the icon from being drawn.
        var banner = new NavigationArt().All().Single(art => art.Name == "nav_party").Draw();
        icon.Lay(banner, (size - banner.Width) / 2, 5);
        var large = new Picture(size * zoom, size * zoom);
        large.Lay(icon, 0, 0, zoom);
        return large;
    }
}

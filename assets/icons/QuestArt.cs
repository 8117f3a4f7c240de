using Engine;

namespace Assets;

/// <summary>What only the quests have: sockets that fill up on the way to the present, and the light that runs over the star of a special one.</summary>
public sealed class QuestArt : IArtSource
{
    private const int Socket = 12, Shine = 6;

    private static readonly string[] sparks = ["Y", ".Y./YHY/.Y.", "..Y../..H../YHHHY/..H../..Y..", "Y...Y/...../..H../...../Y...Y"];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        yield return new(Shelves.Gui, "quest_socket", () => Place(Palette.Ink[1], Palette.Ink[2], Palette.Ink[2])) { Border = 4 };
        yield return new(Shelves.Gui, "quest_socket_done", () => Place(Palette.Green[3], Palette.Green[2], Palette.Green[1])) { Border = 4 };
        for (int i = 0; i < Shine; i++)
        {
            int at = i;
            yield return new(Shelves.Gui, $"quest_shine_{i}", () => Lit(at));
        }
        for (int i = 0; i < sparks.Length; i++)
        {
            string spark = sparks[i];
            yield return new(Shelves.Gui, $"quest_spark_{i}", () => Spark(spark));
        }
    }

    private static Picture Place(uint top, uint fill, uint low)
    {
        var place = new Picture(Socket, Socket);
        place.Stepped(0, 0, Socket, Socket, Palette.Outline, 2, 1);
        place.Stepped(1, 1, Socket - 2, Socket - 2, fill, 1);
        place.Row(2, 1, Socket - 4, top);
        place.Row(2, Socket - 2, Socket - 4, low);
        return place;
    }

    /// <summary>The star with a slanting band of light on it, further right in each picture.</summary>
    private static Picture Lit(int at)
    {
        var star = SignArt.Sign("star");
        var light = new Picture(star.Width, star.Height);
        for (int y = 0; y < star.Height; y++)
            for (int x = 0; x < star.Width; x++)
                if (star.Full(x, y) && star[x, y] != Palette.Outline && x + y / 2 - at * 2 is 0 or 1) light[x, y] = Palette.Gold[4];
        return light;
    }

    private static Picture Spark(string rows)
    {
        const int size = 5;
        var (spark, frame) = (Drawing.Picture(rows), new Picture(size, size));
        frame.Lay(spark, (size - spark.Width) / 2, (size - spark.Height) / 2);
        return frame;
    }
}

namespace Assets;

public sealed record GridPicture(string Section, string Name, string[] Rows);

/// <summary>
/// Hand-placed pictures in a text file: a line of names, the rows of each below its name, then an empty line.
/// "= word" heads a section, "# " a remark. The letters are those of the palette.
/// </summary>
public static class GridFile
{
    public static List<GridPicture> Read(string path)
    {
        var pictures = new List<GridPicture>();
        string section = "";
        var block = new List<string>();
        foreach (string line in EmbeddedText.Lines(path).Append(""))
        {
            if (line.StartsWith("# ")) continue;
            if (line.StartsWith("= ")) section = line[2..];
            else if (line != "") block.Add(line);
            else if (block.Count > 0)
            {
                var columns = block.Skip(1).Select(row => row.Split(' ')).ToList();
                pictures.AddRange(block[0].Split(' ').Select((name, i) => new GridPicture(section, name, [.. columns.Select(row => row[i])])));
                block.Clear();
            }
        }
        return pictures;
    }
}

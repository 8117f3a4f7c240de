namespace Assets;

/// <summary>Text files that lie beside the drawing code and are built into the program.</summary>
public static class EmbeddedText
{
    /// <summary>The file's lines; its path as in this project's folder: "skin/fonts/body.txt".</summary>
    public static string[] Lines(string path)
    {
        using var stream = typeof(EmbeddedText).Assembly.GetManifestResourceStream(path) ?? throw new FileNotFoundException($"{path} is not built in");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd().TrimEnd('\n').Split('\n');
    }
}

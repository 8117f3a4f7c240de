/*
 * Joins the paragraphs of one fixed text with blank lines, once, when the type is initialised.
 */
namespace Vostle;

/// <summary>What the player reads when a save can't be loaded.</summary>
public static class SaveCorruptionMessages
{
    private const string support = "support@vostle.example";

    /// <summary>
    /// The promise that old files are kept rests on MakeRoom, which BeginNewGame calls before it
    /// resets the record.
    /// </summary>
    public static readonly string message = string.Join("\n\n",
        "<size=32>ERROR</size>",
        "Failed to load your save file.",
        "Please verify that there is sufficient storage space, and restart the game.",
        "If the problem persists, then your save file may be corrupted.\n\nIf you had cloud backup enabled, then you can safely start a new game here. "
        + "You will be prompted to load from the cloud, and your old files are kept.",
        $"Contact {support} for further support.");
}

using Engine;

namespace Vostle;

/// <summary>What the player accepts, and where to find help.</summary>
[Content]
public static class PapersTemplate
{
    /// <summary>Without the user's own name, whose letters the font may not have.</summary>
    private static string Folder
    {
        get
        {
            string folder = Storage.Files.Folder ?? "vostle", home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            return home.Length > 1 && folder.StartsWith(home, StringComparison.Ordinal) ? "~" + folder[home.Length..] : folder;
        }
    }

    public static void Register() => Templates.Register("papers", static () => Book.Make("Good to know",
        Book.Chapters("Terms", "PAPERS_TERMS"), Book.Chapters("Privacy", "PAPERS_PRIVACY", ("folder", Folder)),
        Book.Chapters("Help", "PAPERS_HELP", ("folder", Folder))));
}

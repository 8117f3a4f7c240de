namespace Vostle;

internal static partial class ProfileRepairs
{
    [Repair(is_quiet: true)]
    private static void NoteLessons(VostleProfileData data) => EarlierPlayers.Note(data);
}

namespace Vostle;

/// <summary>Notes a problem, without anything that tells who the player is.</summary>
public static class QVErrorReporter
{
    public static void SendReport(string summary, IReadOnlyDictionary<string, string>? dimensions = null, IReadOnlyDictionary<string, string>? fields = null) { }
}

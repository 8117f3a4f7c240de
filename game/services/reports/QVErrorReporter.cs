using Engine;

namespace Vostle;

/// <summary>
/// Puts together what somebody needs who mends a fault: what happened, a picture, and the save without anything that tells who the player is.
/// At most one report a minute; none from a player who hasn't agreed to it.
/// </summary>
public sealed class QVErrorReporter : Component, IFrame
{
    private const float min_time_between_reports = 60;

    private static QVErrorReporter? current;

    private float report_ttl;

    static QVErrorReporter() => Host.OnReset(static () => current = null);

    /// <summary>From the first question on, it hears of every caught exception.</summary>
    public static QVErrorReporter instance
    {
        get
        {
            if (current.Exists()) return current;
            current = new();
            Templates.Place(new SceneObject("error_reporter") { current }).KeepOverScenes();
            return current;
        }
    }

    protected override void Created() => Log.Caught += Hear;

    protected override void Destroyed() => Log.Caught -= Hear;

    public void Frame(float dt) => report_ttl -= Clock.RealDt;

    /// <summary>Reports a caught exception a moment later, since it may have come in the middle of anything, and on another thread.</summary>
    private static void Hear(string message, string stack) => MainThread.Post(() =>
        SendReport(message, new Dictionary<string, string> { ["type"] = "exception" }, new Dictionary<string, string> { ["stack_trace"] = stack }));

    public static void SendReport(string summary, IReadOnlyDictionary<string, string>? dimensions = null, IReadOnlyDictionary<string, string>? fields = null)
    {
        if (instance.report_ttl > 0 || !DataConsent.MayReport) return;
        instance.report_ttl = min_time_between_reports;
        var all = new Dictionary<string, string>(dimensions ?? new Dictionary<string, string>()) { ["version"] = App.Version };
        new ProblemReport(summary, all, fields ?? new Dictionary<string, string>()).Keep();
    }
}

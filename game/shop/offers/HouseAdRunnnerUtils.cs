namespace Vostle;

public static class HouseAdRunnnerUtils
{
    /// <summary>Forgets how often the ads of an event were shown, but not that of its present instance.</summary>
    public static void ClearHistoryStartsWithButNot(HouseAdRunner runner, string start, string not)
    {
        foreach (string id in VostleUtil.GetProfile().data.promotion_history.Select(static entry => entry.promotion_id).ToList())
            if (id.StartsWith(start, StringComparison.Ordinal) && id != not) runner.ClearHistory(id);
    }
}

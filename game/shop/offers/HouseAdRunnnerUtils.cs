namespace Vostle;

public static class HouseAdRunnnerUtils
{
    /// <summary>Forgets when earlier instances of a sale or an event were offered: they don't count against the new one.</summary>
    public static void ClearHistoryStartsWithButNot(HouseAdRunner runner, string start, string not)
    {
        foreach (var entry in VostleUtil.GetProfile().data.promotion_history.ToArray())
            if (entry.promotion_id.StartsWith(start, StringComparison.Ordinal) && entry.promotion_id != not) runner.ClearHistory(entry.promotion_id);
    }
}

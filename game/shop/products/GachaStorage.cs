namespace Vostle;

/// <summary>Remembers what a monster box has given.</summary>
public sealed class GachaStorage(ShopState shop_state, List<GachaHistoryEntry> history)
{
    public void NotePull(int id)
    {
        VostleUtil.GetProfile().RecordBoxPull(history, id);
        Save();
    }

    public void Clear()
    {
        history.Clear();
        Save();
    }

    public List<GachaHistoryEntry> GetHistory() => history;

    public void Save() => shop_state.Save();
}

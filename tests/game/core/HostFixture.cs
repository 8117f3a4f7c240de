using Engine;
using Vostle;

namespace Tests;

/// <summary>A program without a window, for as long as a test runs.</summary>
public abstract class HostFixture((int, int)? size = null, DateTime? date = null) : IDisposable
{
    protected Host host = Host.Headless(size: size, date: date);

    protected static void Build(BuildingID building, int level = 1) => VostleUtil.GetProfile().data.buildings.Add(new() { id = building, level = level });

    /// <summary>So many hours are there to be spent, without all else that such a time would bring.</summary>
    protected static void WaitForGift(int hours = GiftTime.most_hours) => VostleUtil.GetProfile().data.shop_state.waiting_since = QVTime.instance.NowSecs - hours * 3600;

    /// <summary>What a player who agrees reports: the event's name and its fields.</summary>
    protected static void HearReports(Action<string, IReadOnlyDictionary<string, object>> hear) => (DataConsent.StandIn, QVAnalytics.sink) = (true, hear);

    /// <summary>The first press only asks.</summary>
    protected void LeaveByBackKey()
    {
        host.Key(Key.Escape);
        host.Frame();
        Assert.False(App.IsQuitting);
        host.Key(Key.Escape);
        host.Frame();
        Assert.True(App.IsQuitting);
    }

    public virtual void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }
}

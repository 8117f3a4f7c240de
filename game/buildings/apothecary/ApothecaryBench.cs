namespace Vostle;

/// <summary>Potions are ready, a scroll is being written.</summary>
public sealed class ApothecaryBench : MachineBench
{
    public override void Open() => Open(BuildingID.APOTHECARY, 9, static () => Profile.data.apothecary_scroll_start_time = QVTime.instance.NowSecs - 9000);
}

/// <summary>It makes no scrolls yet.</summary>
public sealed class FirstPotionBench : MachineBench
{
    public override void Open() => Open(BuildingID.APOTHECARY, 1, static () => Profile.data.apothecary_start_time = QVTime.instance.NowSecs - 9000);
}

public sealed class ApothecaryOfflineBench : MachineBench
{
    public override void Open() => Open(BuildingID.APOTHECARY, 9, NoNetwork.Begin);
}

namespace Vostle;

public partial class ApothecaryImpl
{
    /// <summary>In seconds: batches that are ready within this time of each other are announced as one.</summary>
    private const double together = 300;

    /// <summary>Reminds a player who leaves of the next batch; of both when they are ready within a few minutes.</summary>
    public override void Pause(bool pause)
    {
        if (!pause || !IsOnline()) return;
        double potions = GetPotionTimeRemaining(), scrolls = GetScrollTimeRemaining();
        if (potions <= 0 && scrolls <= 0) return;

        var (goods, seconds) =
            potions > 0 && scrolls > 0 && Math.Abs(potions - scrolls) < together ? ("potions and scrolls", Math.Max(potions, scrolls))
            : scrolls <= 0 || potions > 0 && potions < scrolls ? ("potions", potions)
            : ("scrolls", scrolls);
        Remind("Apothecary", $"Your {goods} are ready!", "apothecary", seconds);
    }
}

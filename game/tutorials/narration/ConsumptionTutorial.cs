namespace Vostle;

public sealed class ConsumptionTutorial() : Remark(
    "consumption", "Every 10 levels your monster will need to consume other monsters from your inventory to reach the next level", 10)
{
    /// <summary>Above this level a monster will soon need to consume others.</summary>
    private const int near_the_first_price = 8;
    private const int full_team = 5;

    protected override string Text =>
        base.Text + (Profile.data.character_inventory.Count >= full_team ? "." : ", but you should focus on getting a full team of 5 monsters first.");

    protected override bool IsTime()
    {
        foreach (var monster in Profile.data.character_inventory)
            if (monster.level > near_the_first_price) return true;
        return false;
    }
}

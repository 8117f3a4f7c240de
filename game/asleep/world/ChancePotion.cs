/*
 * Adds ApplyBonus to the modifiers of the cells a subclass picks, and removes it when the time is
 * up. Activate finds the party and starts the clock, and Step, given the time passed, runs it
 * down.
 */
namespace Vostle;

/// <summary>Multiplies a chance of the player's party for ten seconds. No item holds one.</summary>
public abstract class ChancePotion(float bonus_multi) : IItemImpl
{
    public const float duration = 10;

    protected WorldParty? player_party;

    public readonly float bonus_multi = bonus_multi;
    /// <summary>
    /// Below zero until Activate sets it, so a Step before that would end the potion at once.
    /// </summary>
    public float time_remaining = -1;
    public bool is_done;

    public void Activate(Action<bool> on_complete)
    {
        time_remaining = duration;
        player_party = VostleUtil.GetPlayScene()?.GetPlayerParty();
        foreach (var cell in GetCells()) cell.modifiers.Add(ApplyBonus);
        on_complete(true);
    }

    /// <summary>Those that it bends now.</summary>
    protected abstract IEnumerable<Cell> GetCells();

    /// <summary>
    /// With a multiplier of 5, a chance of 0.1 becomes 0.5.
    /// </summary>
    public float ApplyBonus(float x) => bonus_multi * x;

    public void Step(float dt)
    {
        time_remaining -= dt;
        // The flag makes the removal happen once, however often Step is called afterwards.
        if (time_remaining > 0 || is_done) return;
        // Delegates of the same method on the same potion are equal, so this finds the one that
        // Activate added.
        foreach (var cell in GetCells()) cell.modifiers.Remove(ApplyBonus);
        is_done = true;
    }

    public bool IsDone() => is_done;

    public float GetTimeRemaining() => time_remaining;

    public float GetRelativeTimeRemaining() => time_remaining / duration;

    public Dictionary<string, object> GetDescriptionParams() =>
        new() { ["duration"] = ItemNumbers.Text(duration), ["amount"] = ItemNumbers.Percent(bonus_multi) };
}

public sealed class CaptureChancePotion() : ChancePotion(5)
{
    protected override IEnumerable<Cell> GetCells() => player_party is { } party ? [party.capture_rate_bonus] : [];
}

public sealed class CritChancePotion() : ChancePotion(3)
{
    protected override IEnumerable<Cell> GetCells() => player_party?.GetViewMembers().Select(static member => member.float_cells["crit_chance"]) ?? [];
}

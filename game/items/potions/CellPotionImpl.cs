namespace Vostle;

/// <summary>A potion that multiplies one of the world's cells for a while. They count for all of the player's monsters.</summary>
public abstract class CellPotionImpl(float multiplier, float duration, Func<World, Cell> cell) : IItemImpl
{
    private readonly CellModPotion? cell_mod_pot = VostleUtil.GetWorld() is { } world ? new(multiplier, duration, cell(world)) : null;

    public readonly float duration = duration;
    public readonly float multiplier = multiplier;

    /// <summary>The effect on the cell. There is none without a world, where only the description is read.</summary>
    private CellModPotion Potion => cell_mod_pot ?? throw new InvalidOperationException("there is no world to drink this in");

    public void Activate(Action<bool> on_complete)
    {
        Potion.Activate();
        on_complete(true);
    }

    public bool IsDone() => Potion.IsDone();

    public void Step(float dt) => Potion.Step(dt);

    public float GetTimeRemaining() => Potion.GetTimeRemaining();

    public float GetRelativeTimeRemaining() => Potion.GetRelativeTimeRemaining();

    public Dictionary<string, object> GetDescriptionParams() =>
        new() { ["duration"] = ItemNumbers.Text(duration), ["amount"] = ItemNumbers.Percent(Math.Abs(multiplier - 1)) };
}

/// <summary>A potion for more damage.</summary>
public sealed class AttackPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.atk_multi);

/// <summary>A potion for faster attacks.</summary>
public sealed class SpeedPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.atk_speed_multi);

/// <summary>A potion that lets less damage through.</summary>
public sealed class DefensePotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.def_multi);

/// <summary>A potion that makes fewer blows hit.</summary>
public sealed class AvoidPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.avoid_multi);

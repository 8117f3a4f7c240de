namespace Vostle;

/// <summary>Bends one of the world's cells, which count for all of the player's monsters.</summary>
public abstract class CellPotionImpl(float multiplier, float duration, Func<World, Cell> cell) : IItemImpl
{
    private readonly CellModPotion? cell_mod_pot = VostleUtil.GetWorld() is { } world ? new(multiplier, duration, cell(world)) : null;

    public readonly float duration = duration;
    public readonly float multiplier = multiplier;

    /// <summary>Descriptions are also read where there is no world.</summary>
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

/// <summary>More damage.</summary>
public sealed class AttackPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.atk_multi);

/// <summary>Faster swings.</summary>
public sealed class SpeedPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.atk_speed_multi);

/// <summary>Less damage gets through.</summary>
public sealed class DefensePotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.def_multi);

/// <summary>Fewer blows hit.</summary>
public sealed class AvoidPotionImpl(float multiplier, float duration) : CellPotionImpl(multiplier, duration, static world => world.avoid_multi);

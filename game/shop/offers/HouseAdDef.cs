using Engine;

namespace Vostle;

/// <summary>An offer of the game's own, and when it may show itself.</summary>
public sealed record HouseAdDef
{
    public string ad_id { get; init; } = "";
    public int max_num_shows { get; init; } = int.MaxValue;
    /// <summary>The number of shows before chance decides.</summary>
    public int min_num_shows { get; init; }
    /// <summary>Seconds.</summary>
    public double min_time_between_shows { get; init; }
    public PlayerType target_player_type { get; init; } = PlayerType.NONE;
    public Template? dialog_fab { get; init; }
    /// <summary>Seconds since the player's first start.</summary>
    public double min_account_age { get; init; }
    public string? product_id { get; init; }
    public string? promotion_id { get; init; }
    public int priority { get; init; }
    public AdContext context { get; init; } = AdContext.ANYWHERE;
    public float chance_to_show { get; init; } = 1;
    public int min_dimension { get; init; }
    public int min_tower_distance_reached { get; init; }
    public float max_team_quality { get; init; } = -1;
    public Action<Dialog>? on_click { get; init; }
}

namespace Vostle;

/// <summary>What the home base adds to tributes and potions in a fight.</summary>
public static class BuildingBoosts
{
    /// <summary>Factors of an altar that strengthens tributes once or twice.</summary>
    private const float one_step = 1.15f, two_steps = 1.4375f;

    private static int LevelOf(BuildingID id) => VostleUtil.GetProfile().GetBuildingInstance(id)?.level ?? -1;

    /// <summary>Strengthens the part of a tribute's boost above 1. Without an altar it stays as it is.</summary>
    public static float Altar(float tribute)
    {
        int level = LevelOf(BuildingID.ALTAR);
        if (level < 0) return tribute;
        float factor = level >= 9 ? two_steps : level >= 6 ? one_step : 1;
        return factor * Math.Max(0, tribute - 1) + 1;
    }

    /// <summary>Defence is strengthened earlier than damage.</summary>
    public static float AltarDefenceFactor() => LevelOf(BuildingID.ALTAR) switch { >= 8 => two_steps, >= 3 => one_step, _ => 1 };

    /// <summary>Strengthens a potion that raises a value.</summary>
    public static float Apothecary(float potion) => LevelOf(BuildingID.APOTHECARY) switch
    {
        >= 8 => potion * 1.25f * 1.5f,
        >= 5 => potion * 1.25f,
        _ => potion,
    };

    /// <summary>Strengthens a potion that lowers a value: less gets through.</summary>
    public static float ApothecaryShield(float potion) => LevelOf(BuildingID.APOTHECARY) switch
    {
        >= 8 => potion * 0.75f * 0.5f,
        >= 5 => potion * 0.75f,
        _ => potion,
    };
}

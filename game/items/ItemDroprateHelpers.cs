namespace Vostle;

public static class ItemDroprateHelpers
{
    public static float ToProbability(ItemDroprate droprate) => droprate switch
    {
        ItemDroprate.ALWAYS => 1,
        ItemDroprate.HIGH_HIGH => 0.5f,
        ItemDroprate.HIGH => 0.25f,
        ItemDroprate.MEDIUM_HIGH => 0.2f,
        ItemDroprate.MEDIUM => 0.1f,
        ItemDroprate.LOW_MEDIUM => 0.05f,
        ItemDroprate.LOW => 0.02f,
        ItemDroprate.LOW_LOW => 0.005f,
        _ => 0.2f,
    };
}

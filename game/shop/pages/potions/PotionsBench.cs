namespace Vostle;

public sealed class ShopPotionsBench() : ShopBench("potions_page");

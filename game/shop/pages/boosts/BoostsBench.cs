namespace Vostle;

public sealed class ShopBoostsBench() : ShopBench("boosts_page");

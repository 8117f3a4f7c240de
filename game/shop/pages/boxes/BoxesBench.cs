namespace Vostle;

public sealed class ShopBoxesBench() : ShopBench("gacha_page");

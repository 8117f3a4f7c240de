namespace Vostle;

public sealed class ShopMonstersBench() : ShopBench("monsters_page");

namespace Vostle;

public sealed class ShopFrontBench() : ShopBench("front");

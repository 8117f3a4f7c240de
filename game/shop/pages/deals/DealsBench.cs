namespace Vostle;

public sealed class ShopDealsBench() : ShopBench("deals_page");

namespace Vostle;

public sealed class ShopPortalBench() : ShopBench("aether_page");

/*
 * Builds the shop's products and gives them the inventory, prices, texts, biller and promotions
 * they share. The Create methods pass each new product through Make, whose Init call sets those
 * fields; without it they would be null, and reading a price or the stock would fail. A monster
 * box takes more steps: its events are tied to the storage, the saved history is fitted and
 * loaded, and the stock is set to the pulls that remain.
 */
using Kinds = System.Collections.Generic.IReadOnlyList<Vostle.CharacterPersonality>;
using Rarities = System.Collections.Generic.IReadOnlyList<Vostle.CharacterRarity>;

namespace Vostle;

/// <summary>Makes products that know the shop they are sold in.</summary>
public sealed class ProductFactory(InventoryResolver inventory_resolver, IPriceResolver price_resolver, IProductMetadataResolver metadata_resolver,
    IProductBiller biller, PromotionRunner promotion_runner)
{
    public GemProduct CreateGemProduct(string id, string category, int quantity, CharacterRarity bonus) => Make(new GemProduct(id, category, quantity, bonus));
    public TicketProduct CreateTicketProduct(string id, string category, int quantity) => Make(new TicketProduct(id, category, quantity));
    public WarpProduct CreateWarpProduct(string id, string category, float hours) => Make(new WarpProduct(id, category, hours));
    public WormholeProduct CreateWormholeProduct(string id, string category, int num_dimensions, int outpost_idx) =>
        Make(new WormholeProduct(id, category, num_dimensions, outpost_idx));
    public PotionProduct CreatePotionProduct(string id, string category, ItemType potion_id) => Make(new PotionProduct(id, category, potion_id));
    public NoAdsProduct CreateNoAdsProduct(string id, string category, int gems) => Make(new NoAdsProduct(id, category, gems));
    public AutoTapperProduct CreateAutoTapperProduct(string id, string category, int gems, int level) => Make(new AutoTapperProduct(id, category, gems, level));
    public GoldBoosterProduct CreateGoldBoosterProduct(string id, string category, int gems, int level) =>
        Make(new GoldBoosterProduct(id, category, gems, level));
    public DropBoosterProduct CreateDropBoosterProduct(string id, string category, int gems, int level) =>
        Make(new DropBoosterProduct(id, category, gems, level));
    public BundleProduct CreateBundleProduct(string id, string category, IReadOnlyList<IProduct> products) => Make(new BundleProduct(id, category, products));
    public TowerBundleProduct CreateTowerBundleProduct(string id, string category, Kinds creatures, int gems) =>
        Make(new TowerBundleProduct(id, category, creatures, gems));
    public AetherBundleProduct CreateAetherBundleProduct(string id, string category, int tickets, int monster_level) =>
        Make(new AetherBundleProduct(id, category, tickets, monster_level));
    public AccursedBundleProduct CreateAccursedBundleProduct(string id, string category, int monster_level) =>
        Make(new AccursedBundleProduct(id, category, monster_level));
    public NBPProduct CreateNBPProduct(string id, string category, Kinds creatures, int gems, int level) =>
        Make(new NBPProduct(id, category, creatures, gems, level));
    /// <summary>
    /// The caller can't choose a level for a set: it is fixed at 1 here, whereas CreateNBPProduct
    /// takes it as an argument.
    /// </summary>
    public CreatureSetProduct CreateCreatureSetProduct(string id, string category, Kinds creatures, int gems) =>
        Make(new CreatureSetProduct(id, category, creatures, gems, level: 1));
    public MonsterPackProduct CreateMonsterPackProduct(string id, string category, Rarities rarities) => Make(new MonsterPackProduct(id, category, rarities));
    public CreatureSingleProduct CreateCreatureSingleProduct(string id, string category, CharacterPersonality creature) =>
        Make(new CreatureSingleProduct(id, category, creature));
    public CreatureBoxResetProduct CreateCreatureBoxResetProduct(string id, string category, Gachapon gachapon, string box_id) =>
        Make(new CreatureBoxResetProduct(id, category, gachapon, box_id));
    public PartyUnlockProduct CreatePartyUnlockProduct(string id, string category, int party_idx) => Make(new PartyUnlockProduct(id, category, party_idx));

    /// <summary>Makes a monster box that goes on where it stood when the game was left.</summary>
    public CreatureBoxProduct CreateCreatureBoxProduct(string id, string category, Gachapon gachapon, CharacterRarity bonus, GachaStorage storage)
    {
        // The storage hears of each pull, so that its history can bring a new gachapon to the same
        // point at the next start.
        gachapon.on_pull += storage.NotePull;
        // A reset has to drop the saved history as well, or the next start would load pulls of the
        // old filling into the new one.
        gachapon.on_reset += () =>
        {
            storage.Clear();
            // Purchases count the stock down one by one, so a refilled box needs its full number
            // again. InventoryResolver.IsAvailable refuses a stock of 0, which would keep the box
            // off sale.
            inventory_resolver.SetQuantity(id, gachapon.GetNumPullsRemaining());
        };
        // Fit comes before Load, and each asks the storage for the history itself. The handlers
        // are attached by now, so a reset raised during Fit would clear the storage before Load
        // reads it.
        gachapon.Fit(storage.GetHistory());
        gachapon.Load(storage.GetHistory());
        // In a damaged save the stock may differ from what is in the box.
        inventory_resolver.SetQuantity(id, gachapon.GetNumPullsRemaining());
        return Make(new CreatureBoxProduct(id, category, gachapon, bonus));
    }

    /// <summary>
    /// Returns the product as its own type, so the Create methods need no cast. The constraint to
    /// BaseProduct is what makes Init callable here.
    /// </summary>
    private T Make<T>(T product) where T : BaseProduct
    {
        product.Init(inventory_resolver, price_resolver, metadata_resolver, biller, promotion_runner);
        return product;
    }
}

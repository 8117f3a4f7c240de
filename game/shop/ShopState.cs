using Engine;

namespace Vostle;

/// <summary>Saved: everything the shop remembers.</summary>
public sealed partial class ShopState
{
    public double last_box_reset_time = -1;
    public double last_creature_reset_time = -1;
    public List<PurchaseHistoryEntry> purchase_history = [];
    public List<ProductAvailability> product_availability = [];
    public List<GachaHistoryEntry> low_box_history = [];
    public List<GachaHistoryEntry> medium_box_history = [];
    public List<GachaHistoryEntry> high_box_history = [];
    public int singles_seed;
    public int sets_seed;
    public int gacha_seed;
    public int num_packs_pulled;

    /// <summary>From when on the player's hours for the shop are counted; -1 until somebody asks for them.</summary>
    [AddedLater] public double waiting_since = -1;

    public void Save() => VostleUtil.GetProfile().SaveLocal();

    /// <summary>Draws a new seed, so that the next monster box gives something else.</summary>
    public void ResetGachaSeed()
    {
        gacha_seed = NewSeed();
        Save();
    }

    public static int NewSeed() => EngineRandom.Range(0, int.MaxValue);
}

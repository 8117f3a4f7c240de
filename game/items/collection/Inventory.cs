using Engine;

namespace Vostle;

using Filters = List<InventoryFilterParams>;
using Monsters = IReadOnlyList<CharacterInstance>;

/// <summary>The collection of monsters: to look at, to choose one or several from, or to sell.</summary>
public sealed partial class Inventory : Component, IFrame
{
    private VostleProfileModel profile;
    private Action<CharacterInstance>? on_choose;
    private Action<List<CharacterInstance>>? on_choose_multi;
    private Func<CharacterInstance, Monsters, bool>? is_choosable;
    private Func<Monsters, bool>? can_continue;
    private readonly List<CharacterInstance> selected_characters = [];
    private bool inventory_mode, is_confirmed;

    /// <summary>Whether the bag is open to look at, not to choose monsters for something else.</summary>
    public bool IsOpenToLook => inventory_mode;

    public WorkArea work_area;
    public PlayScene play_scene;
    public QVButton back_button;
    public QVButton confirm_button;
    public QVButton confirm_sale_button;
    public QVButton sort_button;
    public QVButton filter_button;
    /// <summary>The word FILTER on the button. It is hidden when two filters need its room.</summary>
    public SceneObject filter_caption;
    public QVButton sell_button;
    public QVButton vault_button;
    public Label title_text;
    public SceneObject total_row;
    public Label total_text;
    public SceneObject empty_text;
    public ScrollView view;
    public CellGrid grid;
    public Template inventory_item_fab;
    public Template empty_slot_fab;
    public Template locked_slot_fab;
    public Template expander_slot_fab;

    /// <summary>Opens the bag to look at.</summary>
    public void InitInventory(Filters filters, InventorySort sort, List<long> filtered_ids, Action? on_back, float scroll_pos)
    {
        inventory_mode = true;
        title_text.Text = GetTitle(0);
        sell_button.Owner.Active = vault_button.Owner.Active = true;
        sell_button.OnClick += OpenSale;
        vault_button.OnClick += OpenVault;
        InitCommon(filters, sort, filtered_ids, on_back);
        ScrollTo(scroll_pos);
    }

    /// <summary>Opens the bag to choose one monster.</summary>
    public void Init(
        Filters filters, InventorySort sort, List<long> filtered_ids, Action<CharacterInstance> on_choose, Action? on_back)
    {
        this.on_choose = on_choose;
        title_text.Text = GetTitle(1);
        InitCommon(filters, sort, filtered_ids, on_back);
    }

    /// <summary>Opens the bag to choose several monsters.</summary>
    public void Init(
        Filters filters, InventorySort sort, List<long> filtered_ids, int num_desired,
        Action<List<CharacterInstance>> on_choose_multi, Action? on_back,
        Func<CharacterInstance, Monsters, bool>? is_choosable, Func<Monsters, bool>? can_continue)
    {
        (this.on_choose_multi, this.is_choosable, this.can_continue) = (on_choose_multi, is_choosable, can_continue);
        title_text.Text = GetTitle(num_desired);
        confirm_button.Owner.Active = true;
        confirm_button.OnClick += Confirm;
        InitCommon(filters, sort, filtered_ids, on_back);
    }

    /// <summary>Hands over the chosen monsters, once. Another finger may press in the same moment, or take one of them back.</summary>
    private void Confirm()
    {
        if (is_confirmed || can_continue?.Invoke(selected_characters) == false) return;
        is_confirmed = true;
        on_choose_multi.Raise(selected_characters);
    }

    public void InitMultiSell(Action? on_back, InventorySort sort)
    {
        confirm_button = confirm_sale_button;
        total_row.Active = true;
        grid.Insets = grid.Insets with { Top = total_row.Get<Rectangle>()!.Height + 4 };
        Filters filters = [new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING)];
        Init(filters, sort, [], 0, Sell, on_back, null, static chosen => chosen.Count > 0);
        title_text.Text = "";
        SetCanFilter(false);

        void Sell(List<CharacterInstance> chosen)
        {
            foreach (var character in chosen) VostleUtil.GetProfile().SellCharacter(character.id);
            on_back.Raise();
        }
    }

    private void InitCommon(Filters filters, InventorySort sort, List<long> filtered_ids, Action? on_back)
    {
        profile = VostleUtil.GetProfile();
        current_filters = filters;
        this.filtered_ids = filtered_ids.FindAll(static id => id != -1);
        if (sort != InventorySort.NONE) current_sort_id = sort;
        sort_button.OnClick += CycleSort;
        filter_button.OnClick += CycleFilter;
        back_button.Owner.Active = on_back != null;
        back_button.OnClick += on_back;
        grid.take_cell = TakeCell;
        profile.on_add_character_to_inventory += OnAddCharacterToInventory;
        profile.on_sell_character += OnSellCharacter;
        Get<FabScene>()!.on_transition_out_complete += grid.Clear;
        SyncSortButton();
        SyncFilterButton();
        SyncInventory();
        Frame(0);
    }

    protected override void Destroyed()
    {
        FollowParty(null);
        if (profile == null) return;
        profile.on_add_character_to_inventory -= OnAddCharacterToInventory;
        profile.on_sell_character -= OnSellCharacter;
    }

    private static string GetTitle(int num_to_select) => num_to_select switch
    {
        -1 => "Choose monsters",
        0 => "Inventory",
        1 => "Choose a monster",
        _ => $"Choose {num_to_select} monsters",
    };

    /// <summary>Says what the cards on a level button mean: the price in monsters.</summary>
    public static string GetCost(int quantity, CharacterRarity rarity)
    {
        string kind = rarity > CharacterRarity.COMMON ? $"{rarity} " : "";
        return quantity == 1 ? $"Costs a spare\n{kind}monster" : $"Costs {quantity} spare\n{kind}monsters";
    }

    public void SetCanSort(bool val) => sort_button.Interactable = val;

    public void SetCanFilter(bool val) => filter_button.Interactable = val;

    public List<CharacterInstance> GetSelected() => selected_characters;

    public void Frame(float dt)
    {
        if (profile == null) return;
        FollowParty(play_scene.GetPlayerParty());
        if (can_continue != null) confirm_button.Interactable = can_continue(selected_characters);
        if (is_choosable != null) SyncChoosable();
        if (inventory_mode) SyncDoors();
    }
}

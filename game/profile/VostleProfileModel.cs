namespace Vostle;

/// <summary>The player's possessions and deeds, and what may be done with them. Screens and rules listen to its callbacks.</summary>
public sealed partial class VostleProfileModel : ProfileModel<VostleProfileData>
{
    public const int max_num_items = 6;

    /// <summary>One entry for each wish to save; only their number counts.</summary>
    private readonly List<bool> queued_saves = [];

    /// <summary>The change, the new balance, the reason.</summary>
    public Action<long, long, SourcesAndSinks>? on_change_gold;
    public Action<long, long, SourcesAndSinks>? on_change_gems;
    public Action<long, long, SourcesAndSinks>? on_change_tickets;
    public Action<CharacterInstance, CharacterSourcesAndSinks>? on_add_character_to_inventory;
    public Action<CharacterInstance, CharacterSourcesAndSinks>? on_add_character_to_reroll_inventory;
    public Action<CharacterInstance>? on_auto_sell_character;
    public Action<CharacterInstance>? on_sell_character;
    public Action<FormationInstance>? on_add_formation_to_inventory;
    public Action<FormationInstance>? on_finish_formation_mastery;
    public Action<BuildingInstance>? on_level_building;
    public Action<ItemType>? on_add_item_to_inventory;
    public Action<ItemType>? on_remove_item_from_inventory;
    /// <summary>The slot's index.</summary>
    public Action<int>? on_change_active_party;

    public VostleProfileModel() : base("DELETEME", is_encrypted_on_disk: true) { }
}

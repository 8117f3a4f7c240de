/*
 * Init wires and fills the page once, then Frame keeps up what can change while it is open: level
 * price, vault buttons, replacement and traits to forget. The headshot is repainted when one of
 * the two biome colours reports a change. Vault moves and forgetting end in Reopen, which asks
 * work_area for the page again with the same monster, party and way back. A gained level is
 * instead repainted in place by OnLevel, as long as the page is live.
 */
using Engine;

namespace Vostle;

/// <summary>The page of one monster, with all that the player can do with it. Whatever changes the monster opens the page anew.</summary>
public sealed partial class CharacterInfo : Component, IFrame
{
    private readonly VaultSystem vault = VostleUtil.GetVault();
    public WorkArea work_area;
    private PartyID party_id;
    private Action? on_back;

    public CharacterInstance character;
    public QVButton back_button;
    /// <summary>The card behind the monster. Its upper edge shows the rarity.</summary>
    public Image card;
    public CharacterHeadshot headshot;
    public BiomeSyncedColour override_slot_color = new();
    public BiomeSyncedColour override_core_slot_color = new();
    public RequireHomeButton equip_button;
    public RequireHomeButton replace_button;
    public CharacterLevelButton level_button;
    public LevelFeast level_feast;
    public FuseButton fuse_button;
    public QVButton unlearn_button;
    public QVButton lock_button;
    public Label lock_text;
    public Image lock_icon;
    public ConfirmedButton vault_button;
    public QVButton unvault_button;
    public CharacterStatsPager stats;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>
    /// Meant for one call on each page: the handlers are added with += and not taken off, so a
    /// second call would make one click act twice. The pager must have been created before, since
    /// its numbers are passed on to the feast here.
    /// </summary>
    public void Init(CharacterInstance character, PartyID party_id, Action? on_back)
    {
        (this.character, this.party_id, this.on_back) = (character, party_id, on_back);
        override_slot_color.Init();
        override_core_slot_color.Init();
        override_slot_color.on_change += SyncHeadshot;
        override_core_slot_color.on_change += SyncHeadshot;
        back_button.OnClick += () => on_back.Raise();
        card.Sprite = Skin.Sprite(Skin.CardName(character.def.rarity));

        InitPartyButtons();
        (level_feast.character, level_feast.numbers) = (character, stats.numbers);
        level_button.Owner.Active = !character.IsDummy();
        if (!character.IsDummy()) level_button.Init(character, OnLevel, Reopen);
        // An EPIC monster below max_fusion_level shows the button; a RARE one, or one at the
        // maximum, does not.
        fuse_button.Owner.Active = character.def.rarity >= CharacterRarity.EPIC && character.fusion_level < CharacterInstance.max_fusion_level;
        fuse_button.Init(character, party_id, on_back!);
        unlearn_button.OnClick += ChooseTraitToForget;
        lock_button.OnClick += ToggleLock;
        vault_button.OnClick += () => Vault(vault.Deposit);
        unvault_button.OnClick += () => Vault(vault.Withdraw);

        SyncUnlearnButton();
        SyncHeadshot();
        SyncTraits();
        SyncStats();
        SyncLockButton();
        SyncVaultButtons();
    }

    public void Frame(float dt)
    {
        // Frames may come before Init has set the monster.
        if (character == null) return;
        SyncLevelButton();
        SyncVaultButtons();
        override_slot_color.Step(dt);
        override_core_slot_color.Step(dt);
        // When the inventory holds nothing but this monster and dummies, the swap button stays in
        // view but can't be pressed.
        if (party_id != PartyID.NONE) replace_button.Get<QVButton>()!.Interactable = HasReplacement();
        SyncUnlearnButton();
    }

    public void SyncUnlearnButton() => unlearn_button.Interactable = character.traits.Count > 0;

    public void SyncHeadshot()
    {
        headshot.Sync(character, override_slot_color.GetColor(), override_core_slot_color.GetColor());
        headshot.DisablePartyIcon();
    }

    public void SyncLevelButton()
    {
        // A dummy's level button is turned off and gets no Init, so there is nothing to sync.
        if (level_button.Owner.Active) level_button.Sync();
    }

    public void SyncStats() => stats.Init(character);

    public void SyncLockButton()
    {
        lock_text.Text = character.is_locked ? "UNLOCK" : "LOCK";
        lock_icon.Sprite = Skin.Sprite(character.is_locked ? "icon_unlock" : "icon_lock");
    }

    public void SyncVaultButtons()
    {
        // The vault is asked about the monster only if it is unlocked; otherwise both buttons stay
        // off.
        bool is_open = vault.HasUnlockedVault(), is_vaulted = is_open && vault.CharacterIsVaulted(character.id);
        unvault_button.Owner.Active = is_vaulted;
        // Needs !is_vaulted, so deposit and withdraw are not shown together, and a monster in any
        // party can't be deposited.
        vault_button.Owner.Active = is_open && !is_vaulted && !Profile.IsInAnyParty(character.id);
        if (!vault_button.Owner.Active) return;
        // The price is read anew on each call. At a price of 30, a player with 29 gems sees the
        // button but can't press it.
        long price = vault.GetDepositPrice();
        vault_button.Interactable = Profile.data.gems >= price;
        vault_button.Get<VaultButton>()!.price_text.SetNumber(price);
    }

    private void Reopen() => work_area.GoToCharacterInfoScene(character, party_id, on_back!);

    private void OnLevel()
    {
        // A level paid with monsters is gained from the inventory scene, when this page may be
        // gone or off. Its widgets must not be touched then, so the page is opened anew.
        if (!this.Exists() || !Owner.IsLive)
        {
            Reopen();
            return;
        }
        SyncHeadshot();
        SyncLevelButton();
        SyncStats();
        // Some traits heal or hurt the more, the stronger their owner is.
        foreach (var row in body_container.GetAllInChildren<TraitListItem>()) row.Sync();
    }
}

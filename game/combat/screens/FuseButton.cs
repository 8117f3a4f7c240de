using Engine;

namespace Vostle;

/// <summary>The button that leads over the choice of a partner to the secret lab. While a fusion is impossible, it says why.</summary>
public sealed class FuseButton : Component, IFrame
{
    /// <summary>Seconds between two looks into the bag, where a partner may come while the page is open.</summary>
    private const float asks_every = 0.25f;

    private float next_question;
    private CharacterInstance character;
    public WorkArea work_area;
    private PartyID party_id;
    private Action on_back;

    /// <summary>The sign of a fusion, in whose place the lock stands while the lab is too small.</summary>
    public Image icon;
    public Image lock_icon;

    protected override void Created() => Get<QVButton>()!.OnClick += OnClick;

    public void Init(CharacterInstance character, PartyID party_id, Action on_back)
    {
        (this.character, this.party_id, this.on_back) = (character, party_id, on_back);
        Get<QVButton>()!.is_half_interactible = true;
        Sync();
    }

    public void Frame(float dt)
    {
        next_question -= Clock.RealDt;
        if (character != null && next_question <= 0) Sync();
    }

    private void Sync()
    {
        next_question = asks_every;
        int lab_level = CharacterDataHelpers.CanFuse(VostleUtil.GetProfile(), character);
        lock_icon.Owner.Active = lab_level > 0;
        icon.Owner.Active = lab_level <= 0;
        Get<QVButton>()!.Interactable = lab_level == 0;
    }

    private void OnClick()
    {
        var profile = VostleUtil.GetProfile();
        int lab_level = CharacterDataHelpers.CanFuse(profile, character);
        if (lab_level > 0) LockTracker.Tell(BuildingID.SECRET_LAB, lab_level - 1, this);
        else if (lab_level == 0) ChoosePartner();
        else LockTracker.Tell(GetReason(profile.data), this);
    }

    private string GetReason(VostleProfileData data)
    {
        if (data.fusion_start_time > 0) return data.fusion_complete_time > 0 ? "Claim the last\nfusion first" : "Another fusion\nisn't done yet";
        var twins = data.character_inventory.FindAll(other => other != character && other.def_id == character.def_id);
        if (twins.Count == 0) return "Catch another one\nof this kind first";
        bool fits = twins.Exists(twin => twin.fusion_level <= character.fusion_level);
        return fits ? "The other one is\nlocked or in a team" : "Begin with the one\nthat has fused more";
    }

    private void ChoosePartner()
    {
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.LOOKALIKE, (int)character.def.personality), new(InventoryFilterID.MAX_FUSION, character.fusion_level),
            new(InventoryFilterID.MIN_RARITY, (int)character.def.rarity), new(InventoryFilterID.UNLOCKED),
            new(InventoryFilterID.UNEQUIPPED),
        ];
        work_area.GoToSingleCharacterSelectorScene(filters, [character.id], partner => work_area.GoToSecretLab(character, partner),
            () => work_area.GoToCharacterInfoScene(character, party_id, on_back), false, "fusion");
    }
}

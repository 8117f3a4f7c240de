using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>A monster's column on the party screen.</summary>
public sealed partial class PartyMembersListItem : Component, IFrame, IPooled
{
    /// <summary>From this level on, bold digits would be wider than the column.</summary>
    private const long most_in_bold = 1_000_000;

    private static readonly Rgba regular_stat_color = new(0.8980392f, 0.85490197f, 0.827451f);

    /// <summary>The labels that count up, in the order of <see cref="LevelFeast.GetNumbers"/>.</summary>
    private RollingNumber[] stats;
    /// <summary>Whether the monster had health when it was shown last.</summary>
    private bool was_up;

    public Template filler_fab;
    /// <summary>The card behind the column. Its upper edge shows the rarity.</summary>
    public Image card;
    public CharacterPortrait portrait;
    public Label level_text;
    public Label str_text;
    public Label vit_text;
    public Label int_text;
    public Label spd_text;
    public Label fus_text;
    public Label dps_text;
    public Label hps_text;
    public TraitIconList trait_list;
    public CharacterLevelButton level_up_button;
    public LevelFeast level_feast;
    public QVButton item_button;

    /// <summary>Whether the column can be dragged, and whether a tap opens the monster's page. Lessons switch both off.</summary>
    public bool can_drag = true;
    public bool can_open_info = true;
    public CharacterInstance character;
    public PartyID party_id;
    public WorkArea work_area;
    public float last_synced_dps = -1;
    public float last_synced_hps = -1;

    protected override void Created()
    {
        item_button.OnClick += OpenInfo;
        stats = [.. new[] { vit_text, str_text, int_text }.Select(label => new RollingNumber(label, static value => NumberAbbreviator.Suffix(value, 2)))];
    }

    public void Init(CharacterInstance character, PartyID party_id, int view_idx)
    {
        (this.character, this.party_id) = (character, party_id);
        portrait.Init(character, false);
        was_up = true;
        (level_feast.character, level_feast.numbers) = (character, stats);
        card.Sprite = Skin.Sprite(Skin.CardName(character.def.rarity));
        level_up_button.Init(character, OnClickLevelUpButton, OnClickLevelUpButton);
        SyncLife();
        foreach (var label in (Label[])[vit_text, str_text, int_text, spd_text]) label.Owner.Active = view_idx == 0;
        foreach (var label in (Label[])[fus_text, dps_text, hps_text]) label.Owner.Active = view_idx == 1;
        EndDrag();
        SyncStats(instant: true);
        (last_synced_dps, last_synced_hps) = (-1, -1);
        SyncRealtimeStats();
        can_drag = can_open_info = true;
    }

    public CharacterInstance GetCharacter() => character;

    public void Frame(float dt)
    {
        level_up_button.Sync();
        SyncLife();
        SyncRealtimeStats();
    }

    /// <summary>A monster without health is pale: a fallen one, or one that has just been caught.</summary>
    public void SyncLife()
    {
        bool is_up = character.hp > 0;
        portrait.image.Color = Rgba.White with { A = is_up ? 1 : 0.5f };
        if (is_up == was_up) return;
        was_up = is_up;
        portrait.Name(character.def.personality, is_up ? "" : "\nGets well at home");
        // What its traits have counted is lost with it.
        SyncTraits();
    }

    public void SyncStats(bool instant = false)
    {
        level_text.SetNumber(character.level);
        level_text.IsBold = character.level < most_in_bold;
        stats[0].Show(character.max_hp, instant);
        stats[1].Show(character.str, instant);
        stats[2].Show(character.@int, instant);
        vit_text.Color = regular_stat_color;
        str_text.Color = character.def.@class == CharacterClass.WARRIOR ? Tone.Bright : regular_stat_color;
        int_text.Color = character.def.@class == CharacterClass.MAGE ? Tone.Bright : regular_stat_color;
        spd_text.Text = character.atk_spd.ToString("N2", CultureInfo.InvariantCulture);
        fus_text.Text = CharacterDataHelpers.GetFusionLevelString(character, false);
        SyncTraits();
    }

    private void SyncTraits() => trait_list.Init(character.GetTraitsAndAbility(), character, filler_go.OrNone() ?? Owner);

    /// <summary>Shows the damage and healing that the monster has done in fights.</summary>
    public void SyncRealtimeStats()
    {
        float dps = character.GetDPS(), hps = character.GetHPS();
        if (dps == last_synced_dps && hps == last_synced_hps) return;
        (last_synced_dps, last_synced_hps) = (dps, hps);
        bool is_known = dps > 0 || hps > 0;
        dps_text.Text = is_known ? NumberAbbreviator.Suffix(dps, 3) : "?";
        hps_text.Text = is_known ? NumberAbbreviator.Suffix(hps, 3) : "?";
    }

    /// <summary>Called after a level, and on the way back from choosing monsters for one, when this column is gone.</summary>
    public void OnClickLevelUpButton()
    {
        if (!this.Exists() || !Owner.IsLive)
        {
            work_area.GoToPartyScene(party_id);
            return;
        }
        SyncStats();
    }

    private void OpenInfo()
    {
        if (is_dragging || !can_open_info) return;
        // This column may serve another party by then.
        var party = party_id;
        work_area.GoToCharacterInfoScene(character, party, () => work_area.GoToPartyScene(party));
    }

    void IPooled.Returned() => EndDrag();
}

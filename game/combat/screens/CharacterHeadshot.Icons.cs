using Engine;

namespace Vostle;

/// <summary>The small signs on a monster's tile. Those of its party and of a fusion share one place and take turns; the lock has its own.</summary>
public partial class CharacterHeadshot
{
    private const float flash_time = 1;

    public Image? party_icon;
    /// <summary>One for each party, then one for each combination of parties: see <see cref="PartyIDHelpers.ToIdx"/>.</summary>
    public IReadOnlyList<Sprite> party_icon_sprites = [];
    public Image? lock_icon;
    public Image? fusion_icon;
    public float icon_flash_ttl = flash_time;
    public List<Image> cycled_icons = [];
    public int current_icon_idx;

    public void SyncPartyIcon()
    {
        if (!party_icon.Exists() || last_synced_character is not { } character) return;
        Cycle(party_icon, ShowParties(party_icon, party_icon_sprites, character));
    }

    /// <summary>Shows the badge of the monster's party. Without a party the icon stays as it is, and the answer is false.</summary>
    internal static bool ShowParties(Image icon, IReadOnlyList<Sprite> badges, CharacterInstance character)
    {
        int badge = PartyIDHelpers.ToIdx(VostleUtil.GetProfile().GetPartiesWith(character.id));
        if (badge < 0 || badge >= badges.Count) return false;
        icon.Sprite = badges[badge];
        icon.SetNativeSize();
        return true;
    }

    public void SyncFusionIcon()
    {
        if (fusion_icon.Exists() && last_synced_character is { } character)
            Cycle(fusion_icon, character.id == VostleUtil.GetProfile().data.fusion_target_id);
    }

    private void Cycle(Image icon, bool is_shown)
    {
        if (!is_shown)
        {
            cycled_icons.Remove(icon);
            icon.Owner.Active = false;
        }
        else if (!cycled_icons.Contains(icon)) cycled_icons.Add(icon);
    }

    public void SyncCycledIcons()
    {
        if (current_icon_idx >= cycled_icons.Count) current_icon_idx = 0;
        for (int i = 0; i < cycled_icons.Count; i++) cycled_icons[i].Owner.Active = i == current_icon_idx;
    }

    public void SyncLockIcon()
    {
        if (lock_icon.Exists() && last_synced_character is { } character) lock_icon.Owner.Active = character.is_locked;
    }

    /// <summary>Hides the party's badge, for screens that show the party in another place.</summary>
    public void DisablePartyIcon()
    {
        if (!party_icon.Exists()) return;
        Cycle(party_icon, false);
        SyncCycledIcons();
    }

    private void CycleIcons(float dt)
    {
        if (icon_flash_ttl > 0) icon_flash_ttl -= dt;
        if (icon_flash_ttl > 0 || cycled_icons.Count == 0) return;
        current_icon_idx = Util.Wrap(current_icon_idx + 1, 0, cycled_icons.Count - 1);
        SyncCycledIcons();
        icon_flash_ttl = flash_time;
    }
}

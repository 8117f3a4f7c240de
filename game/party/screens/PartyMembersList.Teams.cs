using Engine;

namespace Vostle;

/// <summary>The tabs of the three parties, and the button that sends another one out.</summary>
public partial class PartyMembersList
{
    private const int second = 1, third = 2;

    /// <summary>Whether a change of parties that began here still runs. It goes on when the screen is gone.</summary>
    public bool is_changing_party;

    /// <summary>Lays the tabs over each other: the shown one in front, then each over the next.</summary>
    private void OrderTabs()
    {
        int next = 0;
        for (int i = tab_buttons.Count - 1; i >= 0; i--)
            if (i != active_party_idx) tab_buttons[i].Owner.SiblingIndex = next++;
        tab_buttons[active_party_idx].Owner.SiblingIndex = next;
    }

    public void SyncTabs()
    {
        var profile = VostleUtil.GetProfile();
        bool knows_third = profile.data.mono_furthest_map_reached_idx.depth_idx > 0;
        for (int i = 0; i < tab_buttons.Count; i++)
        {
            var tab = tab_buttons[i].Owner;
            tab.Get<Image>()!.Color = i == active_party_idx ? Rgba.White : Rgba.White with { A = 0 };
            bool is_open = profile.IsPartyUnlocked(i), is_alive = is_open && HasLivingMember(profile.GetParty(i));
            tab.Children[0].Active = is_alive;
            tab.Children[0].Get<Label>()!.Color = i == active_party_idx ? Tone.Main : Tone.Off;
            tab.Children[1].Active = is_open && !is_alive;
            tab.Children[2].Active = !is_open;
            if (i >= third) tab.Active = is_open || knows_third;
        }
        tab_bg_2.Active = !knows_third;
        tab_bg_3.Active = knows_third;
    }

    /// <summary>Whether a member of the party lives. It is asked in every frame, so it makes no garbage.</summary>
    private static bool HasLivingMember(PartyInstance party)
    {
        foreach (var character in VostleUtil.GetProfile().data.character_inventory)
            if (character.hp > 0 && party.members.Contains(character.id)) return true;
        return false;
    }

    private bool IsOnMap => PartyIDHelpers.ToIdx(VostleUtil.GetProfile().data.active_party_id) == active_party_idx;

    public void SyncSwitchButton()
    {
        if (is_changing_party && !play_scene.IsChangingPlayerParty()) is_changing_party = false;
        bool is_alive = HasLivingMember(party);
        party_switch_button.Interactable = !IsOnMap && !is_changing_party && is_alive;
        party_switch_text.Text = GetSwitchText(is_alive);
        var profile = VostleUtil.GetProfile();
        bool has_others = profile.IsPartyUnlocked(second) || profile.IsPartyUnlocked(third);
        (party_switch_button.Owner.Active, drag_hint.Owner.Active) = (has_others, !has_others);
    }

    private string GetSwitchText(bool is_alive)
    {
        if (IsOnMap) return "This team is on the map";
        if (is_alive) return "Send this team out";
        return party.members.Count == 0 ? "This team is empty" : "This team must rest";
    }

    private void OnTab(int i)
    {
        if (is_changing_party || play_scene.GetPlayerParty()?.GetIsDead() == true) return;
        var profile = VostleUtil.GetProfile();
        if (profile.IsPartyUnlocked(i)) SetParty(profile.GetParty(i));
        else if (i == third) OfferThirdTeam();
        else LockTracker.Tell(BuildingID.BARRACKS, (int)BarracksLevels.SECOND_PARTY, tab_buttons[i]);
    }

    private void OfferThirdTeam()
    {
        var dialog = Templates.Make<Dialog>(third_team_dialog_fab, EngineUtil.GetGUICanvas()!.Owner);
        dialog.Open(new SlideInFlipAndUpScale(dialog));
    }

    private void SwitchParty()
    {
        if (HasLivingMember(party) && !play_scene.world_generator.IsTransitioning()) PrettyChangeParty(active_party_idx);
    }

    /// <summary>Sends a party out instead of the one on the map.</summary>
    public void PrettyChangeParty(int i)
    {
        if (PartyIDHelpers.ToIdx(VostleUtil.GetProfile().data.active_party_id) == i) return;
        is_changing_party = true;
        play_scene.ChangePlayerParty(i, world_party =>
        {
            if (this.Exists()) SetParty(world_party.instance);
        }, () => is_changing_party = false);
    }

    /// <summary>Opens the player's guide, which fills the screen. The world stands still behind it.</summary>
    private void OpenGuide()
    {
        var (gui, world) = (EngineUtil.GetGUICanvas()!.Get<Group>()!, play_scene.world.Owner);
        Wipe.Start("wind", () =>
        {
            var guide = guide_spawner.Spawn(EngineUtil.GetRootCanvas()!.Owner);
            Show(false);
            guide.Init(() => Show(true));
        });

        void Show(bool is_shown)
        {
            gui.Alpha = is_shown ? 1 : 0;
            world.Active = is_shown;
        }
    }
}

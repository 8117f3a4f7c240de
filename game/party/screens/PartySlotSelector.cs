using Engine;

namespace Vostle;

/// <summary>Asks for a place in a party.</summary>
public sealed class PartySlotSelector : Component
{
    public Template party_slot_selector_fab;
    public Sprite party_sprite_0;
    public Sprite party_sprite_1;
    public Sprite party_sprite_2;
    public SceneObject selector_list_container;
    public QVButton back_button;

    public void Init(Action<PartyID, int> on_choose, Action? on_back)
    {
        back_button.OnClick += () => on_back.Raise();
        EngineUtil.DestroyAllChildren(selector_list_container, immediate: true);
        var profile = VostleUtil.GetProfile();
        for (int slot = 0; slot < profile.data.parties.Count; slot++)
            if (profile.IsPartyUnlocked(slot)) AddParty(slot, profile, on_choose);
    }

    private void AddParty(int slot, VostleProfileModel profile, Action<PartyID, int> on_choose)
    {
        var row = Templates.Make(party_slot_selector_fab, selector_list_container);
        row.Child("party_label")!.Get<Image>()!.Sprite = slot switch { 0 => party_sprite_0, 1 => party_sprite_1, _ => party_sprite_2 };
        var members = profile.GetParty(slot).members;
        for (int i = 0; i < PartyInstance.max_members; i++)
        {
            int idx = i;
            // The first place is at the right, because that way they walk; the last child is no place.
            var place = row.Children[row.Children.Count - 2 - i];
            place.Get<QVButton>()!.OnClick += () => on_choose(PartyIDHelpers.ToPartyID(slot), idx);
            if (i >= members.Count || profile.GetCharacterInstance(members[i]) is not { } character) continue;
            var portrait = place.GetInAll<CharacterPortrait>()!;
            portrait.Owner.Active = true;
            portrait.Init(character, false);
        }
    }
}

using Engine;

namespace Vostle;

/// <summary>Leads from screen to screen.</summary>
public sealed partial class WorkArea : Component
{
    public PlayScene play_scene;

    /// <summary>Fills the party's screen, which stands there from the start.</summary>
    public void Init(PlayScene play_scene)
    {
        this.play_scene = play_scene;
        Get<FabSceneManager>()?.current_scene?.Get<PartyMembersList>()?.Init(GetParty(PartyID.NONE));
    }

    /// <summary>Opens the screen of a party, by default of the active one.</summary>
    public void GoToPartyScene(PartyID override_party_idx = PartyID.NONE) =>
        Go<PartyMembersList>("party", screen => screen.Init(GetParty(override_party_idx)));

    public void GoToCharacterInfoScene(CharacterInstance character, PartyID party_id, Action on_back) =>
        Go<CharacterInfo>("character_info", screen =>
            screen.Init(character, ResolveParty(character, party_id), on_back));

    public void GoToPartySelectorScene(Action<PartyID, int> on_choose, Action on_back) =>
        Go<PartySlotSelector>("party_slot_selector", screen => screen.Init(on_choose, on_back));

    /// <summary>Opens the list of traits that a monster can teach, to choose one.</summary>
    public void GoToTraitSelectorScene(List<TraitInstance> traits, CharacterInstance character, Action<TraitInstance> on_choose, Action on_back) =>
        Go<TraitListScene>("trait", screen => screen.Init(traits, character, on_choose, on_back, 0));

    /// <summary>Opens the list of traits of which a monster can forget one for gems.</summary>
    public void GoToTraitUnlearnScene(List<TraitInstance> traits, CharacterInstance character, Action<TraitInstance> on_choose, Action on_back, int price) =>
        Go<TraitListScene>("trait", screen => screen.Init(traits, character, on_choose, on_back, price));

    public void GoToSettingsScene() => Go<SettingsScene>("settings", screen => screen.Init());
    public void GoToAscentConsentScene() => Go<AscentConsentScene>("ascent_consent", static _ => { });

    public void GoToPlatformTransferScene(PlatformTransferMode mode) =>
        Go<PlatformTransferScene>("platform_transfer", screen => screen.Init(mode));

    private void Go<T>(string scene_name, Action<T> init) where T : class =>
        Get<FabSceneManager>()!.ChangeScene(scene_name, new FabSceneTransitions.InstantUI(0), scene => init(scene.Get<T>()!));

    private static PartyInstance GetParty(PartyID party_id)
    {
        var profile = VostleUtil.GetProfile();
        return profile.GetParty(party_id == PartyID.NONE ? profile.data.active_party_id : party_id);
    }

    /// <summary>The party that a monster's page is opened for: of several, the active one.</summary>
    private static PartyID ResolveParty(CharacterInstance character, PartyID party_id)
    {
        if (party_id != PartyID.NONE) return party_id;
        var profile = VostleUtil.GetProfile();
        var holders = profile.GetPartiesWith(character.id);
        var active = profile.data.active_party_id;
        return holders is PartyID.PARTY_0 or PartyID.PARTY_1 or PartyID.PARTY_2 || (holders & active) != active ? holders : active;
    }
}

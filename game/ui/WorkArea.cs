using Engine;

namespace Vostle;

/// <summary>Leads from screen to screen.</summary>
public sealed partial class WorkArea : Component
{
    public PlayScene play_scene;

    /// <summary>The party's screen stands there already.</summary>
    public void Init(PlayScene play_scene)
    {
        this.play_scene = play_scene;
        Get<FabSceneManager>()?.current_scene?.Get<PartyMembersList>()?.Init(play_scene, this, GetParty(PartyID.NONE));
    }

    /// <summary>None: the active party.</summary>
    public void GoToPartyScene(PartyID override_party_idx = PartyID.NONE) =>
        Go<PartyMembersList>("party", screen => screen.Init(play_scene, this, GetParty(override_party_idx)));

    public void GoToCharacterInfoScene(CharacterInstance character, PartyID party_id, Action on_back) =>
        Go<CharacterInfo>("character_info", screen =>
            screen.Init(character, VostleUtil.GetVault(), this, play_scene.world, ResolveParty(character, party_id), on_back));

    public void GoToPartySelectorScene(Action<PartyID, int> on_choose, Action on_back) =>
        Go<PartySlotSelector>("party_slot_selector", screen => screen.Init(this, on_choose, on_back));

    public void GoToTraitSelectorScene(List<TraitInstance> traits, CharacterInstance character, Action<TraitInstance> on_choose, Action on_back) =>
        GoToTraitUnlearnScene(traits, character, on_choose, on_back, 0);

    public void GoToTraitUnlearnScene(
        List<TraitInstance> traits, CharacterInstance character, Action<TraitInstance> on_choose, Action on_back, int price) =>
        Go<TraitListScene>("trait", screen => screen.Init(traits, character, this, on_choose, on_back, price));

    public void GoToOfflineProgress(double time_away, long away_gold, List<CharacterInstance?> away_characters) =>
        Go<OfflineProgressDialog>("offline_progress", screen =>
            screen.Init(this, time_away, away_gold, away_characters, play_scene.fast_travel_ui));

    public void GoToQuestsScene() => Go<AchievementsListDialog>("quests", screen => screen.Init(this));
    public void GoToSettingsScene() => Go<SettingsScene>("settings", screen => screen.Init(this));
    public void GoToAdsScene() => Go<AdsScene>("ads", screen => screen.Init(this));
    public void GoToAscentConsentScene() => Go<AscentConsentScene>("ascent_consent", screen => screen.Init(this));
    public void GoToStarterSelectorScene() => Go<StarterSelectorScene>("starter_selector", screen => screen.Init(this, play_scene));

    public void GoToTowerEntryScene(FastTraveler fast_traveler) =>
        Go<TowerEntryScene>("tower_entry", screen => screen.Init(this, fast_traveler));

    public void GoToAetherEntryScene(FastTraveler fast_traveler) =>
        Go<AetherEntryScene>("aether_entry", screen => screen.Init(this, fast_traveler));

    public void GoToPlatformTransferScene(PlatformTransferMode mode) =>
        Go<PlatformTransferScene>("platform_transfer", screen => screen.Init(this, mode));

    public void GoToVaultScene(Action? on_back) =>
        Go<Vault>("vault", screen => screen.Init(VostleUtil.GetVault(), this, on_back));

    private void Go<T>(string scene_name, Action<T> init) where T : class =>
        Get<FabSceneManager>()!.ChangeScene(scene_name, new FabSceneTransitions.InstantUI(0), scene => init(scene.Get<T>()!));

    private static PartyInstance GetParty(PartyID party_id)
    {
        var profile = VostleUtil.GetProfile();
        return profile.GetParty(party_id == PartyID.NONE ? profile.data.active_party_id : party_id);
    }

    /// <summary>Of several parties, the active one.</summary>
    private static PartyID ResolveParty(CharacterInstance character, PartyID party_id)
    {
        if (party_id != PartyID.NONE) return party_id;
        var profile = VostleUtil.GetProfile();
        var holders = profile.GetPartiesWith(character.id);
        var active = profile.data.active_party_id;
        return holders is PartyID.PARTY_0 or PartyID.PARTY_1 or PartyID.PARTY_2 || (holders & active) != active ? holders : active;
    }
}

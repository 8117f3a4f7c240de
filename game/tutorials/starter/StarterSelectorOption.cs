using Engine;

namespace Vostle;

/// <summary>A monster that can be chosen as the first one.</summary>
public sealed class StarterSelectorOption : Component
{
    public CharacterPortrait portrait;
    public Label monster_name;
    public TraitsGuideListItem trait;
    /// <summary>The monster's numbers, for whoever taps at its story.</summary>
    public TappedTip numbers;
    public QVButton choose_button;
    public CharacterPersonality personality;
    public WorkArea work_area;
    public PlayScene play_scene;

    public void Init(CharacterPersonality personality, WorkArea work_area, PlayScene play_scene) =>
        (this.personality, this.work_area, this.play_scene) = (personality, work_area, play_scene);

    protected override void Started()
    {
        var ability = CharacterDefStore.Get(personality).ability;
        portrait.Init(personality, false, 0);
        monster_name.Text = CharacterDataHelpers.GetLocalizedString(personality);
        trait.Init(TraitDefStore.Get(ability), has_details: false);
        trait.description.Text = Texts.Get($"STARTER_MONSTER_{ability}_DESCRIPTION");
        numbers.Init(CharacterDataHelpers.Explain(personality));
        choose_button.OnClick += Choose;
    }

    private void Choose()
    {
        var profile = VostleUtil.GetProfile();
        if (profile.data.character_inventory.Count > 0) return;
        profile.AddCharacterToInventory(profile.CreateCharacter(CharacterDefStore.Get(personality), true, 1, null), CharacterSourcesAndSinks.STARTER, false);
        VostleAnalytics.ChooseStarter(personality);
        work_area.GoToPartyScene();
        play_scene.SpawnPlayerParty(profile.GetParty(0), PlayScene.spawn_location, false);
    }
}

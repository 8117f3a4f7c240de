using Engine;

namespace Vostle;

/// <summary>A building's card: what it is, what its next level brings, and what that costs.</summary>
public sealed partial class BuildingListItem : Component, IFrame
{
    private static readonly Rgba not_owned = Rgba.Hex(0x7d86b8);

    private BuildingID building_id = BuildingID.NONE;
    private BuildingInstance? instance;
    /// <summary>The level and the unmet requirement that the level button shows now.</summary>
    private (int level, BuildingRequirement missing)? synced_price;

    public Group main_container;
    /// <summary>All of the card but its picture. Hidden while the list's edge cuts the card.</summary>
    public Group words;
    public Image card;
    public Image sprite;
    public Label name;
    public Label description;
    public Label level;
    /// <summary>One mark for each level.</summary>
    public List<SceneObject> steps = [];
    public QVButton level_button;
    public SceneObject price_box;
    public Label level_price;
    public Label buy_label;
    public BuildingFeast feast;
    public AudioClip level_up_clip;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private int Level => instance?.level ?? 0;

    protected override void Created()
    {
        level_button.OnClick += LevelUp;
        info_button.OnClick += OpenInfo;
        words_button.OnClick += OpenInfo;
    }

    public void Init(BuildingID building_id)
    {
        this.building_id = building_id;
        instance = Profile.GetBuildingInstance(building_id);
        Sync();
        SyncWords(instant: true);
    }

    public BuildingID GetBuildingID() => building_id;

    public void Sync()
    {
        sprite.Sprite = Sprites.Get("gui_atlas", "building_" + building_id.ToString().ToLowerInvariant());
        sprite.Color = Level > 0 ? Rgba.White : not_owned;
        card.Sprite = Skin.Sprite(Skin.CardName(Level >= BuildingInstance.max_level ? CharacterRarity.LEGENDARY : CharacterRarity.NONE));
        name.Text = BuildingHelpers.GetLocalizedName(building_id);
        (level.Text, level.Color) = Level > 0 ? ($"LVL {Level}", Tone.Bright) : ("NOT OWNED", Tone.Quiet);
        for (int i = 0; i < steps.Count; i++) steps[i].Active = i < Level;
        description.Text = BuildingHelpers.GetLocalizedDescription(building_id, Level);
        synced_price = null;
        SyncLevelButton();
    }

    public void SyncLevelButton()
    {
        var price = BuildingHelpers.GetLevelPrice(building_id, Level);
        bool is_highest = Level >= BuildingInstance.max_level;
        var missing = is_highest ? BuildingRequirement.NONE : BuildingHelpers.GetMissing(Profile, price);
        if (synced_price != (Level, missing))
        {
            synced_price = (Level, missing);
            price_box.Active = !is_highest && missing == BuildingRequirement.NONE;
            buy_label.Owner.Active = !price_box.Active;
            buy_label.IsBold = is_highest;
            buy_label.Text = is_highest ? "MAX" : BuildingHelpers.Describe(missing, price);
            level_price.Text = NumberAbbreviator.Suffix(price.gold, 3);
        }
        level_button.Interactable = BuildingHelpers.CanAffordLevelUp(Profile, building_id, Level);
    }

    public void Frame(float dt)
    {
        if (building_id == BuildingID.NONE) return;
        SyncLevelButton();
        SyncWords(instant: false);
    }

    private void LevelUp()
    {
        // The gold may have gone in this very frame, before the button could turn grey.
        if (!BuildingHelpers.CanAffordLevelUp(Profile, building_id, Level)) return;
        Profile.LevelBuilding(building_id);
        instance ??= Profile.GetBuildingInstance(building_id);
        Sync();
        feast.Begin(steps[Level - 1]);
        EngineUtil.GetAudioPlayer()?.Play(level_up_clip, 0.5f, ChannelNames.sfx);
    }

    /// <summary>Shows or hides the button that opens the building's sheet. The level button beside it makes room.</summary>
    public void ShowEntrypoint(QVButton entrypoint_button, bool is_shown)
    {
        if (entrypoint_button.Owner.Active == is_shown) return;
        entrypoint_button.Owner.Active = is_shown;
        level_button.Get<Rectangle>()!.Width = is_shown ? BuildingCardTemplate.narrow_button : BuildingCardTemplate.wide_button;
    }
}

using Engine;

namespace Vostle;

/// <summary>The quests' screen: those for the whole game on one page, today's on the other.</summary>
public sealed class AchievementsListDialog : Component
{
    private const int epic_page = 0, daily_page = 1, ahead = 3;

    public PlayScene play_scene;
    public Template achievement_list_item_fab;
    public DailyQuestsList daily_content;
    public SceneObject epic_container;
    public TabbedInterface tabs;

    private AchievementSystem System => play_scene.achievements!;

    protected override void Created()
    {
        tabs.on_change_tab += LoadPage;
        Get<FabScene>()!.on_transition_out_complete += () =>
        {
            EngineUtil.DespawnAllChildren(epic_container);
            daily_content.Clear();
        };
    }

    /// <summary>Opens the epic quests when one of them can be claimed, else today's.</summary>
    public void Init() => tabs.Init(System.GetAchievements().Exists(static quest => quest.Condition()) ? epic_page : daily_page);

    private void LoadPage(int page)
    {
        if (page == epic_page) LoadEpics();
        else daily_content.Init(System);
    }

    private void LoadEpics() => AchievementListItem.Fill(epic_container, achievement_list_item_fab, System.GetAchievements().OrderByDescending(GetPlace));

    /// <summary>The key by which epic quests are sorted: what can be claimed comes first, then what is nearest, and finished ones last.</summary>
    private static float GetPlace(Achievement quest) => (quest.Condition() ? ahead : 0) + quest.GetProgress() - (quest.IsDone() ? ahead : 0);
}

/*
 * Leads to the quests' screen, where Init picks the first page.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToQuestsScene() => Go<AchievementsListDialog>("quests", screen => screen.Init());
}

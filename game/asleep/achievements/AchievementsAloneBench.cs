/*
 * Builds a page with only the quest view and its button, then checks that a defeated boss brings
 * up a banner, that the button opens the list and that the banner leaves again. The camera and the
 * root are placed first, since the view and the button are hung below the root's canvas.
 */
using Engine;

namespace Vostle;

/// <summary>Quests on a page without a game.</summary>
public sealed class AchievementsAloneBench : ScreenBench
{
    public override void Open()
    {
        Templates.Place(new("view") { new SceneObject("gui_camera", "gui_cam") { new Camera(), new GUICamera() } });
        var root = RootTemplate.GetOrMake();
        root.Scale = new(2);
        var view = new AchievementsView();
        var button = Buttons.Door(Icon.Picture("nav_quests"));
        var list = Templates.Register("achievement_list_dialog", List);
        button.Owner.Add(new AchievementsListButton { achievements_view = view, achievement_list_dialog_fab = list });
        root.Child("root_canvas")!.Child("misc")!.With(new SceneObject("quests") { view }, button.At(20, 60, 40, 40, "quests_button"));
        // Changes the profile after a delay, so that the view is already in place when the boss is
        // counted.
        Tweens.Later(0.5f, static () => VostleUtil.GetProfile().data.num_bosses_killed = 1).Real();
        // Compares the whole title, so a change to this quest's description has to be made here
        // too.
        Until("a banner tells of it", static () => Objects.Find<AchievementNotification>()?.title.Text == "Defeat 1 boss", 3);
        CheckTexts();
        Step("the list", () => button.Press());
        Until("it is open", static () => Objects.Find<Dialog>() != null);
        // Means something only after the banner has been seen; checked first, it would pass
        // without one.
        Until("the banner goes", static () => Objects.Find<AchievementNotification>() == null, 5);
    }

    private static SceneObject List()
    {
        // Up to twelve quest names, one on each line of a single label.
        var names = string.Join('\n', EpicAchievements.Create(VostleUtil.GetProfile()).Take(12).Select(static quest => quest.GetLocalizedName()));
        var content = Plates.Dialog(Ribbon.Heading("Quests")).At(13, 140, 244, 170);
        return new("")
        {
            Rectangle.Fill(), new Dialog { content = content.Get<Rectangle>()! }, content.With(Text.Body(names, Align.Top).Fill(10, 18, 10, 10, "names")),
        };
    }
}

using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody who is taught, while all sorts of things happen.</summary>
public abstract class LessonFixture(bool is_new) : GameFixture(is_new: is_new)
{
    private const float moment = 0.5f;

    private readonly HashSet<string> steps = [];
    private readonly SeededRandom random = new(1);
    private Newcomer? player;

    /// <summary>Plays until it is so and everything answers again. The trouble comes once at every step.</summary>
    protected void Learn(string trouble, Func<bool> is_learned, float seconds, Action? occasion = null)
    {
        var (scene, shop) = (Scene, Objects.Find<ShopCanvas>());
        for (float time = 0; !is_learned() || !IsFree(); time += moment)
        {
            Assert.True(time < seconds, $"{is_learned()} at {VostleUtil.GetWorld()?.GetCurrentChunk()?.idx}, free {IsFree()}, dialog {Objects.Find<Dialog>()?.Owner}, paused {Pauser.instance.IsPaused()}, pause {Objects.Find<TravelModifierControls>()?.pause_toggle.isOn}, moving {Scene?.GetPlayerParty()?.party_is_moving}, mode {Profile.data.travel_mode}: {string.Join("\n", steps)}");
            Assert.Empty(Newcomer.OthersThatAnswer());
            string step = (player ??= new(host)).Act() + Newcomer.Asked;
            host.Run(moment, 1 / 30f);
            if (step != "" && steps.Add(step)) Suffer(trouble);
            // Some occasions pass with the scene, or with the shop.
            if (VostleUtil.GetPlayScene() is not { } now || now == scene && shop.Exists() == Objects.Find<ShopCanvas>().Exists() || !HasParty || HasLoadingPicture || !IsFree()) continue;
            (scene, shop) = (now, Objects.Find<ShopCanvas>());
            if (!is_learned()) occasion?.Invoke();
        }
    }

    private static bool IsFree() =>
        Objects.Find<TutorialRunner>()?.IsAnyActive() == false && !Pauser.instance.IsHeldBy(Tutorial.pause_tag) && Objects.Find<OverlayHighlighter>() == null
        && VostleUtil.GetTopBlocker() is { part_1.Active: false } && VostleUtil.GetBottomBlocker() is { work_area.Active: false, slots_etc.Active: false };

    private void Suffer(string trouble)
    {
        switch (trouble)
        {
            case "back key": host.Key(Key.Escape); break;
            case "restless fingers":
                for (int i = 0; i < 30; i++)
                {
                    host.Tap(new System.Numerics.Vector2(random.Next(Screen.Width), random.Next(Screen.Height)));
                    host.Run(0.1f, 1 / 30f);
                }
                break;
            case "away": host.Away(hours: 8); break;
            case "other screen":
                host.Resize(steps.Count % 2 == 0 ? 540 : 720, steps.Count % 2 == 0 ? 960 : 1280);
                host.Frame();
                break;
            case "defeat" when Scene?.player_party?.GetLeader()?.IsInvulnerable() == false: Fall(); break;
            case "killed": StartAgain(); break;
            case "quit":
                App.Quit();
                host.Close();
                StartAgain();
                break;
        }
    }

    private void StartAgain()
    {
        Profile.SaveLocalInstant();
        var (disk, date) = (Storage.Files, Clock.Utc.AddHours(1));
        host.Dispose();
        host = Host.Headless(date: date);
        Storage.Files = disk;
        player = null;
        Game.Open();
    }
}

using Engine;

namespace Vostle;

/// <summary>Back after twelve hours and more, with a bag that is nearly full.</summary>
public sealed class OfflineProgressBench : SceneTest
{
    public override void Open()
    {
        BenchPage.OpenGame();
        Until("the game is there", () => VostleUtil.GetPlayScene()?.offline_progress.play_scene != null);
        Step("return", () =>
        {
            var scene = VostleUtil.GetPlayScene()!;
            VostleUtil.GetProfile().data.gems = 30;
            var found = new CharacterInstance(1, CharacterDefStore.Get(CharacterPersonality.GOLDEN_BEETLE), true, 1, null);
            scene.work_area.GoToOfflineProgress(scene.offline_progress.GetMaxOfflineTime(), 4_820_000, [found, null]);
        });
    }
}

using Engine;

namespace Vostle;

/// <summary>The message to a player whose save can't be loaded.</summary>
public sealed class LoadErrorBench : SceneTest
{
    public override void Open()
    {
        Scenes.LoadAlone("preloader");
        Step("fail", () =>
        {
            // Else the game, which is on its way, would cover it.
            Tweens.StopAll();
            Objects.Find<Preloader>()!.ShowError(new InvalidDataException("a try"));
        });
    }
}

using Engine;

namespace Vostle;

public abstract class EventAdScene(string template) : EventBench
{
    public override void Open()
    {
        OpenGame(() =>
        {
            Begin();
            Templates.Make<Dialog>(Templates.Get(template), EngineUtil.GetRootCanvas()!.Owner).Open();
        });
        Until("it stands still", static () => Objects.Find<Dialog>() is { } dialog && !Tweens.IsAnimating(dialog.content.Owner));
        CheckPixels();
        CheckTexts();
    }

    protected virtual void Begin() { }
}

public sealed class CarnivalAdBench() : EventAdScene("dark_carnival_ad")
{
    protected override void Begin() => Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival", 48);
}

public sealed class CoveAdBench() : EventAdScene("pirates_cove_ad")
{
    protected override void Begin() => Begin(VostleUtil.GetAetherEventHost()!, "pirates_cove", 48);
}

public sealed class BizarroAdBench() : EventAdScene("bizarro_world_ad")
{
    protected override void Begin() => Begin(VostleUtil.GetAetherEventHost()!, "bizarro_world", 48);
}

public sealed class DreamAdBench() : EventAdScene("dreamworld_ii_ad")
{
    protected override void Begin() => Begin(VostleUtil.GetAetherEventHost()!, "dreamworld_ii", 48);
}

public sealed class AccursedAdBench() : EventAdScene("accursed_ad")
{
    protected override void Begin() => Begin(VostleUtil.GetAccursedEventHost()!, "accursed", 48);
}

public sealed class DummyDazeAdBench() : EventAdScene("dummy_daze_ad");

public sealed class WealthyWeekendAdBench() : EventAdScene("wealthy_weekend_ad");

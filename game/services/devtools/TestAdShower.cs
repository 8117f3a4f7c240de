using Engine;

namespace Vostle;

/// <summary>A page with one button in place of every video. It always rewards.</summary>
public sealed class TestAdShower : IAdShower
{
    private const string pause_tag = "ad";

    private readonly Template ad_fab = Templates.Get("test_ad");
    private readonly Canvas root_canvas = EngineUtil.GetRootCanvas()!;

    public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close)
    {
        Pauser.instance.Pause(true, pause_tag);
        Templates.Make<TestAd>(ad_fab, root_canvas.Owner).Init(() =>
        {
            Pauser.instance.Pause(false, pause_tag);
            on_reward(true);
            on_close();
        });
    }

    public bool IsAdAvailable() => true;
}

public sealed class TestAd : Component
{
    private Action? on_close;

    public QVButton back_button;

    public void Init(Action? on_close) => this.on_close = on_close;

    protected override void Started() => back_button.OnClick += () =>
    {
        // A second tap in the same frame would reward twice.
        var once = on_close;
        on_close = null;
        once?.Invoke();
        Destroy(Owner);
    };
}

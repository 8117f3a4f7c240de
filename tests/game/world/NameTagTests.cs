using Engine;
using Vostle;

namespace Tests;

public sealed class NameTagTests : JourneyStage
{
    private static WorldCharacter Leader => Party.GetLeader()!;

    private static string Told => Objects.Find<Tooltip>()?.text.Text ?? "";

    private void PointAtLeader()
    {
        host.MovePointer(default);
        host.Run(0.5f);
        var middle = Leader.GetMiddle();
        host.MovePointer(EngineUtil.GetMainCamera()!.ToScreen(Leader.Owner.Parent!.Matrix.At(middle.X, middle.Y)));
        host.Run(0.5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_resting_mouse_is_told_who_it_is_and_how_he_is_now(bool is_paused)
    {
        host.Run(2);
        if (is_paused) host.Tap(Scene.travel_modifier_controls.pause_toggle.Owner);
        host.Run(2);
        PointAtLeader();
        Assert.StartsWith(CharacterDataHelpers.GetLocalizedString(Leader.instance.def.personality), Told);
        Leader.instance.hp = 12;
        host.Frame();
        Assert.Contains("12/", Told);
        host.Run(15);
        Assert.Equal("", Told);

        PointAtLeader();
        Assert.NotEqual("", Told);
        host.MovePointer(default);
        host.Run(0.5f);
        Assert.Equal("", Told);
    }
}

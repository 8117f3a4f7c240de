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

    [Fact]
    public void A_resting_mouse_is_told_who_it_is()
    {
        host.Run(2);
        PointAtLeader();
        Assert.StartsWith(CharacterDataHelpers.GetLocalizedString(Leader.instance.def.personality), Told);
        host.MovePointer(default);
        host.Run(0.5f);
        Assert.Equal("", Told);
    }
}

using Engine;
using Vostle;

namespace Tests;

public sealed class OpenScreenTests : HostFixture
{
    [Theory]
    [InlineData("AdsRunning")]
    [InlineData("AltarCard")]
    [InlineData("AltarLate")]
    [InlineData("Apothecary")]
    [InlineData("ChooseSeveral")]
    [InlineData("DropCard")]
    [InlineData("Fusion")]
    [InlineData("Monster")]
    [InlineData("Party")]
    [InlineData("QuickSlots")]
    [InlineData("RarifierEmpty")]
    [InlineData("SellingAssistant")]
    [InlineData("ShopBoxes")]
    [InlineData("ShopDeals")]
    [InlineData("ShopPortal")]
    [InlineData("ShopPortalClosed")]
    [InlineData("TowerEntry")]
    [InlineData("TowerWithoutKey")]
    [InlineData("TransformerRest")]
    public void An_open_screen_makes_garbage_only_when_something_happens(string name)
    {
        Game.Prepare();
        SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name).Open();
        host.Run(6);
        int quiet = 0;
        for (int i = 0; i < 120; i++)
            if (host.AllocatedBytes(1) == 0) quiet++;
        Assert.InRange(quiet, 80, 120);
    }
}

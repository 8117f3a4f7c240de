namespace Vostle;

/// <summary>What one types into or chooses from, with texts that are too long for it.</summary>
public sealed class FieldsBench : ScreenBench
{
    public override void Open()
    {
        var page = BenchPage.Open();
        var (empty, full, choice) = (Fields.Typed("Promo code"), Fields.Typed("Promo code"), Fields.Choice(107));
        full.Text = "A-PROMO-CODE-OF-FORTY-LETTERS-WWWWWWWWWW";
        choice.SetOptions(["270x480", "540x960", "1080x1920", "2160x3840"]);
        page.Add([empty.At(6, 30, 168, 22), full.At(6, 56, 168, 22), choice.At(6, 82, 107, 24)]);
        page.Add(Switches.Either("Off", "On", 64, 20).At(186, 31, 64, 20, "toggle"));
        Step("type", full.Focus);
        Step("choose", choice.Submit);
        CheckPixels();
        CheckTexts();
    }
}

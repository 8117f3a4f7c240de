/*
 * Opens one of the papers pages in the game, waits until its PlayersGuideOverlay exists, then
 * checks pixels and texts; the sealed classes differ only in the page they open.
 */
using Engine;

namespace Vostle;

/// <summary>What the game says about itself, page by page.</summary>
public abstract class PapersBench(Action open) : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(open);
        Until("it is open", static () => Objects.Find<PlayersGuideOverlay>() != null);
        CheckPixels();
        CheckTexts(static () => EngineUtil.GetRootCanvas()!.Owner);
    }
}

public sealed class TermsBench() : PapersBench(WebPages.OpenTerms);

public sealed class PrivacyBench() : PapersBench(WebPages.OpenPrivacy);

public sealed class HelpBench() : PapersBench(WebPages.OpenSupport);

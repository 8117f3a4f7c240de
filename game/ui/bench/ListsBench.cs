/*
 * Fills three lists that run down, one of tiles and one of cards that runs to the right, then
 * checks pixels and texts. Rows go into a list's Content, not into the list itself.
 */
using Engine;

namespace Vostle;

/// <summary>Lists that are long, short, empty and wide.</summary>
public sealed class ListsBench : ScreenBench
{
    public override void Open()
    {
        var page = BenchPage.Open();
        // Thirty rows of 22 need 660 in a list 150 high, two fit easily, and none brings up the
        // note instead.
        int[] counts = [30, 2, 0];
        for (int i = 0; i < counts.Length; i++)
        {
            var list = Lists.Down();
            for (int item = 1; item <= counts[i]; item++)
                list.Content!.Add(new SceneObject("row") { Rectangle.At(0, 0, 78, 22), Skin.Row(), Text.Body($"Monster {item}").Fill(6, 7, 4, 6) });
            page.Add(list.At(6 + 88 * i, 6, 82, 150, "list"));
            if (counts[i] == 0) page.Add(Plates.Note(Text.Lines("Nobody is here.")).At(6 + 88 * i, 6, 82, 32));
        }
        var tiles = Lists.Tiles();
        // Sixty tiles of 27 by 27 cover more than the 258 by 110 of their list, so some lie out of
        // view.
        for (int i = 0; i < 60; i++) tiles.Content!.Add(Plates.Slot(Icon.Of("star")).At(0, 0, 27, 27));
        page.Add(tiles.At(6, 166, 258, 110));
        var cards = Lists.Right();
        foreach (var rarity in Enum.GetValues<CharacterRarity>())
            cards.Content!.Add(new SceneObject("card") { Rectangle.At(0, 0, 112, 160), Skin.Card(rarity), Text.Title($"{rarity}").At(7, 90, 100, 8) });
        page.Add(cards.At(6, 290, 258, 160));
        CheckPixels();
        CheckTexts();
    }
}

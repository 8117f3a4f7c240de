/*
 * Offers the pictures that are repeated for each rarity, and one glass lid that serves them all.
 * All pairs names with drawing calls that run only when a consumer invokes them. Apart from the
 * lid, each drawing method gets its colours from the rarity's ramp, dark to light. Later strokes
 * cover earlier ones, so their order decides what stays visible.
 */
using Engine;

namespace Assets;

/// <summary>Pictures that exist once for each rarity, in its colours: capsules, cards, monsters still to come.</summary>
public sealed class RarityArt : IArtSource
{
    public string Texture => "main";

    /// <summary>
    /// The cast gives the collection expression a type, which SelectMany could not infer from it.
    /// Three rarities would give 13 pictures: four for each, then the lid.
    /// </summary>
    public IEnumerable<Art> All() => Palette.Rarities.SelectMany(rarity => (Art[])
    [
        new(Shelves.Characters, rarity.Name, () => Capsule(rarity.Ramp)),
        new(Shelves.Gui, "capsule_foot_" + rarity.Name, () => Foot(rarity.Ramp)),
        new(Shelves.Gui, "rarity_tab_" + rarity.Name, () => Card(rarity.Ramp)),
        new(Shelves.Gui, $"{rarity.Name}_preview_icon", () => Stranger(rarity.Ramp)),
    ]).Append(new(Shelves.Gui, "capsule_lid", Lid));

    /// <summary>A jar with a coloured foot and a glass dome; somebody looks out.</summary>
    public static Picture Capsule(uint[] ramp)
    {
        var glass = Palette.Blue;
        var capsule = new Picture(14, 17);
        capsule.Ball(7, 7.5f, 6.5f, 7.5f, [glass[2], glass[3], glass[3], glass[4], glass[4]]);
        capsule.Grid(3, 4, "..kkkk../.kkkkkk./kkYkkYkk/kkYkkYkk/kkkkkkkk");
        // Eight rows from y 9 end exactly at the last row, 16, and cover the lower part of the
        // ball. Their digits run from 0 to 4, so a ramp needs at least five colours.
        capsule.Grid(0, 9, ".44444444442../44433333322221/34333322222211/33332222222111/.333222222111./.322222221111./..2222221111../..1111111110..", ramp);
        capsule.Grid(4, 11, "..w.../.www../wwwww./.w.w..");
        return capsule.Outlined();
    }

    /// <summary>The dome from close by. It can be lifted from its foot.</summary>
    private static Picture Lid()
    {
        var glass = Palette.Blue;
        var lid = new Picture(52, 33);
        // With its centre at y 31 and a radius of 30 the ball starts at y 1, and only its upper
        // half fits into the 33 rows.
        lid.Ball(26, 31, 25, 30, [glass[2], glass[2], glass[3], glass[3], glass[4], glass[4]]);
        lid.Ball(27, 33, 16, 19, [Palette.Outline]);
        foreach (int x in (int[])[20, 29]) lid.Grid(x, 20, ".YY./YYYY/YYYY/YYYY/YYYY/YYYY/.YY.");
        lid.Grid(9, 8, "....www/..wwww./.www.../.ww..../ww...../ww...../......./ww.....");
        lid.Row(0, 31, 52, Palette.Steel[4]);
        lid.Row(0, 32, 52, Palette.Steel[2]);
        return lid.Outlined();
    }

    private static Picture Foot(uint[] ramp)
    {
        var foot = new Picture(52, 27);
        // The centre lies above the picture, so only the lower, narrowing part of the ball shows:
        // a bowl as wide as the lid.
        foot.Ball(26, -2, 25.5f, 34, ramp, 0.26f);
        foot.Row(0, 0, 52, ramp[4]);
        foot.Row(0, 1, 52, ramp[3]);
        foot.Row(0, 2, 52, ramp[1]);
        foot.Grid(19, 7, "....ww..ww..../....ww..ww..../.ww.ww..ww.ww./.ww........ww./.ww..wwww..ww./....wwwwww..../...wwwwwwww.../...wwwwwwww.../....ww..ww....");
        return foot.Outlined();
    }

    /// <summary>"One monster of this rarity" in a price.</summary>
    private static Picture Card(uint[] ramp)
    {
        var card = new Picture(9, 11);
        card.Stepped(0, 0, 9, 11, Palette.Outline, 1);
        // Leaves one pixel of the outline colour on each side, which is why this picture does
        // without Outlined.
        card.Fill(1, 1, 7, 9, ramp[2]);
        card.Row(1, 1, 7, ramp[3]);
        card.Row(1, 9, 7, ramp[1]);
        card.Grid(2, 3, ".w.w./w...w/..w../.www.");
        return card;
    }

    private static Picture Stranger(uint[] ramp)
    {
        var stranger = new Picture(16, 16);
        stranger.Stepped(0, 0, 16, 16, ramp[2], 1);
        stranger.Row(1, 0, 14, ramp[3]);
        stranger.Row(1, 15, 14, ramp[1]);
        stranger.Ball(8, 10, 5.6f, 5, [ramp[0]]);
        stranger.Grid(3, 2, "0........0/00......00/000....000/0000000000", ramp);
        stranger.Grid(6, 6, ".ww./w..w/..w./..../..w.");
        return stranger.Outlined();
    }
}

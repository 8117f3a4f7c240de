/*
 * Registers the template of the sticker doubler's icon: a green flag with a bar for the time left,
 * wired to a StickerDoubler.
 */
using System.Numerics;
using Engine;

namespace Vostle;

[Content]
public static class StickerDoublerTemplate
{
    public static void Register() => Templates.Register("icons/sticker_doubler", static () =>
    {
        // The gold picture is a start; StickerDoubler puts in the one for its currency when it is
        // initialised.
        var (view, button, label, _) = IconFlag.Make(ButtonColor.GREEN, Icon.Picture("icon_doubler_gold"));
        var time = Bars.Gold();
        button.Owner.Child("icon")!.Get<Rectangle>()!.Anchored += new Vector2(0, 4);
        button.Owner.Child("content")!.Add(time.At(3, 23, 21, 6, "time"));
        // The fields are filled before the component joins the view, since its Started subscribes
        // to the button.
        view.Add(new StickerDoubler
        {
            button = button, label = label, timer_bar = time, gold_clip = AudioClips.Get("gold_clip"), gem_clip = AudioClips.Get("gem_clip"),
        });
        return view;
    });
}

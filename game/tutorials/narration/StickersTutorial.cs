using Engine;

namespace Vostle;

public sealed class StickersTutorial() : Remark(
    "stickers", "Keep an eye out for peelable stickers in the world. Peel them for gold and gems!", 8, DialogueExpression.HAPPY)
{
    protected override bool IsTime() => Objects.Find<PeelableSticker>() != null;
}

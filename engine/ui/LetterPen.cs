namespace Engine;

/// <summary>Puts letters on the screen: units from the upper left corner of a label, y down.</summary>
internal readonly struct LetterPen(Batch batch, Affine toScreen, ScreenBox box, float left, float top)
{
    public void Draw(Sprite sprite, float x, float y, int zoom, in Rgba color)
    {
        float width = sprite.Width * zoom, height = sprite.Height * zoom;
        if (toScreen.IsUpright) batch.Draw(sprite, box.AtX(x), box.AtY(y + height), box.AtX(x + width), box.AtY(y), color);
        else batch.DrawTurned(sprite, toScreen, left + x, top - y - height, left + x + width, top - y, color);
    }
}

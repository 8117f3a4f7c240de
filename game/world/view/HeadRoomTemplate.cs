using Engine;

namespace Vostle;

/// <summary>The buttons at the top right, and a little around them.</summary>
[Content]
public static class HeadRoomTemplate
{
    public static void Register() => Templates.Register("hud/upper/head_room", static () => new("") { Rectangle.At(133, 12, 137, 50), new HeadRoom() });
}

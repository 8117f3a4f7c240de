using Engine;

namespace Vostle;

/// <summary>As large as a monster, so that the bubble lies beside it.</summary>
[Content]
public static class NameTagTemplate
{
    public static void Register() => Templates.Register("hud/upper/name_tag", static () => new("") { Rectangle.Middle(30, 34), new NameTag() });
}

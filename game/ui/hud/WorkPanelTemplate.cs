using Engine;

namespace Vostle;

/// <summary>The frame in which all sub-screens stand. Nothing under it can be touched.</summary>
[Content]
public static class WorkPanelTemplate
{
    public static void Register() => Templates.Register("hud/lower/panel", static () => Plates.Panel().At(1, 191, 268, 206));
}

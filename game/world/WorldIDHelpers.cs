using Engine;

namespace Vostle;

public static class WorldIDHelpers
{
    public static string GetLocalizedString(WorldID world_id)
    {
        string text = Texts.Get($"{world_id}_NAME");
        return text != "" ? text : world_id.ToString().Replace('_', ' ');
    }

    public static string GetLocalizedDescription(WorldID world_id) => Texts.Get($"{world_id}_DESCRIPTION");
}

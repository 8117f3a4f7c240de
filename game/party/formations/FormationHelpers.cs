using Engine;

namespace Vostle;

public static class FormationHelpers
{
    public static Sprite? GetSprite(FormationDef? def) => AtlasProvider.Get("drops_atlas", "formations_drop");
}

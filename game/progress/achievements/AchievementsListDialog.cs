using Engine;

namespace Vostle;

/// <summary>The quests' screen.</summary>
public sealed class AchievementsListDialog : Component
{
    public void Init() { }
}

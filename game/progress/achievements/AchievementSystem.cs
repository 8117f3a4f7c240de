using Engine;

namespace Vostle;

public sealed class AchievementSystem
{
    public Action<Achievement>? on_achieve;

    public void Init(Component coro_host) { }

    public void Step(float dt) { }

    public List<Achievement> GetAchievements() => [];

    public bool IsAnyQuestAwaitingCollection() => false;

    public WorldChunkIndex GetSystemUnlockRequirement() => default;

    public bool HasUnlockedAchievements() => false;
}

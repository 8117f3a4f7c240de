using Engine;

namespace Vostle;

public sealed class AchievementSystem
{
    private WorldChunkIndex? requirement;

    public Action<Achievement>? on_achieve;

    public void Init(Component coro_host) { }

    public void Step(float dt) { }

    public List<Achievement> GetAchievements() => [];

    public bool IsAnyQuestAwaitingCollection() => false;

    /// <summary>The first outpost.</summary>
    public WorldChunkIndex GetSystemUnlockRequirement() =>
        requirement ??= new(0, VostleUtil.GetWorld()!.GetSegmentDefStore(WorldID.REGULAR)!.GetNextOutpostIdx(new(0, 0, WorldID.REGULAR)), WorldID.REGULAR);

    public bool HasUnlockedAchievements() => false;
}

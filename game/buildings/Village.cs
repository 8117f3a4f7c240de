using Engine;

namespace Vostle;

/// <summary>Behind the team that rests at home stands what the player has built.</summary>
public sealed class Village : Component
{
    private const float settle_time = 0.6f, fall = 0.12f;
    /// <summary>Half way and at the end a house looks grander.</summary>
    private static readonly int[] looks_from = [1, 5, BuildingInstance.max_level];

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public readonly Dictionary<BuildingID, SceneObject> houses = [];

    protected override void Created()
    {
        foreach (var id in houses.Keys) Show(id, Profile.GetBuildingLevel(id));
        Profile.on_level_building += Settle;
    }

    protected override void Destroyed() => Profile.on_level_building -= Settle;

    /// <summary>Taller houses stand nearer: in a short window the signs would hide their roofs. The castle keeps to its hill.</summary>
    private static float Nearer(BuildingID id) => id == BuildingID.BARRACKS ? 0.03f : 0.08f;

    private static int LookAt(int level) => Array.FindLastIndex(looks_from, from => level >= from);

    private void Show(BuildingID id, int level)
    {
        var house = houses[id];
        house.Active = level > 0;
        if (!house.Active) return;
        var life = house.Get<AnimatedSprite>()!;
        life.frames = Sprites.Frames("forest_atlas", $"{house.Name}_{LookAt(level)}");
        life.SetFrameIdx(0);
        // A house's depth is the height at which it was built.
        house.Y = house.Z - (LookAt(level) > 0 ? Nearer(id) : 0);
    }

    /// <summary>What is built while the team is at home comes down to its place. By the real clock: it would hang in the air during a pause.</summary>
    private void Settle(BuildingInstance building)
    {
        if (!houses.TryGetValue(building.id, out var house) || LookAt(building.level) == LookAt(building.level - 1)) return;
        Tweens.Kill(house, complete: true);
        Show(building.id, building.level);
        house.MoveY(house.Y, settle_time).From(house.Y + fall).Ease(EaseKind.OutBounce).Real();
        if (building.level == 1) house.Get<SpriteRenderer>()!.Fade(1, settle_time / 2).From(0).Real();
    }
}

using Engine;

namespace Vostle;

/// <summary>Behind the team that rests at home stands what the player has built.</summary>
public sealed class Village : Component
{
    private const float settle_time = 0.6f, fall = 0.12f;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public readonly Dictionary<BuildingID, SceneObject> houses = [];

    /// <summary>How much further right it stands in a window wider than the narrowest: there the team doesn't hide it.</summary>
    public static float FindRoom() => MathF.Max(0, MathF.Round(Screen.Width / EngineUtil.GetRootScale()) - LayoutSelector.portrait_base_width) / EngineUtil.pixels_per_unit;

    protected override void Created()
    {
        foreach (var (id, house) in houses) house.Active = Profile.GetBuildingLevel(id) > 0;
        Profile.on_level_building += Settle;
    }

    protected override void Destroyed() => Profile.on_level_building -= Settle;

    /// <summary>What is bought while the team is at home comes down to its place. By the real clock: it would hang in the air during a pause.</summary>
    private void Settle(BuildingInstance building)
    {
        if (!houses.TryGetValue(building.id, out var house) || house.Active) return;
        house.Active = true;
        house.MoveY(house.Y, settle_time).From(house.Y + fall).Ease(EaseKind.OutBounce).Real();
        house.Get<SpriteRenderer>()!.Fade(1, settle_time / 2).From(0).Real();
    }
}

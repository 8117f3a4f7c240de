namespace Vostle;

/// <summary>Brews potions and writes scrolls.</summary>
public sealed class ApothecaryImpl(BuildingInstance instance) : BuildingImpl
{
    public readonly BuildingInstance instance = instance;

    public bool IsPotionReady() => false;

    public bool IsScrollReady() => false;

    /// <summary>The batch under way is ready at once.</summary>
    public void FinishProduction() { }

    public void FinishScrollProduction() { }

    public override bool IsReady() => IsPotionReady() || IsScrollReady();
}

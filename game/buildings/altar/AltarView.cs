namespace Vostle;

public sealed class AltarView : BuildingPanel
{
    public override void Init(BuildingListItem list_item) => Get<BuildingBackendView>()!.Init(list_item, 0, null);

    public void Open() => Get<BuildingBackendView>()!.Open(true);
}

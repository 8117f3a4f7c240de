using Vostle;

namespace Tests;

public sealed class PlayServicesTests : GameFixture
{
    /// <summary>Products are known before anybody asks for them, and the time away is paid when all that counts for it runs.</summary>
    [Fact]
    public void Hosts_stand_in_the_stated_order_whatever_folder_they_come_from()
    {
        Play();
        var hosts = Scene.Owner.Components.Select(static host => host.GetType()).ToList();
        Type[] stated =
        [
            typeof(QVIAPCatalogHost), typeof(PlayScene), typeof(WorldGenerator), typeof(BuildingHost), typeof(AetherEventHost), typeof(TutorialRunner), typeof(HouseAdRunner),
            typeof(BiomeSyncer), typeof(NotificationHub), typeof(OfflineProgress),
        ];
        Assert.Equal(stated, hosts.Where(stated.Contains));
    }
}

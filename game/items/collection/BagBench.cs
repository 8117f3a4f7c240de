using Engine;

namespace Vostle;

/// <summary>A bag as players have it after some weeks.</summary>
public abstract class BagBench : ScreenBench
{
    protected static WorkArea WorkArea => Objects.Find<WorkArea>()!;

    protected static Inventory Screen => Objects.Find<Inventory>()!;

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>In the running game.</summary>
    protected void OpenBag(int num_monsters, Action then)
    {
        BenchPage.OpenGame(() =>
        {
            Fill(num_monsters);
            then();
        });
        Until("the screen is there", static () => Objects.Find<Inventory>() != null || Objects.Find<Vault>() != null);
        CheckTexts();
    }

    protected static void Tap(int tile)
    {
        var cell = Screen.grid.Shown[tile];
        cell.Get<QVButton>()!.OnClick.Raise();
    }

    private static void Fill(int num_monsters)
    {
        var kinds = CharacterDefStore.GetAll().Values.Where(static kind => !kind.is_boss).ToList();
        var random = new SeededRandom(7);
        for (int i = 0; i < num_monsters; i++)
        {
            var monster = Profile.CreateCharacter(kinds[random.Next(kinds.Count)], is_clean: false, 1 + random.Next(120), random);
            monster.capture_time = i;
            monster.first_seen_time = i < num_monsters - 2 ? 1 : 0;
            monster.is_locked = i % 7 == 0;
            if (i % 9 == 0) monster.hp = 0;
            Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.DROP, ignore_limit: true);
        }
        Profile.data.gems = 1284;
        Profile.data.mono_furthest_map_reached_idx = new(2, 12, WorldID.REGULAR);
        foreach (var building in (BuildingID[])[BuildingID.MERCHANT, BuildingID.BARRACKS]) Profile.data.buildings.Add(new() { id = building, level = 3 });
    }
}

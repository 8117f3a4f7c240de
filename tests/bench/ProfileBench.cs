using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>A player of many months: 2,000 monsters.</summary>
[Measured]
public class ProfileBench
{
    private VostleProfileModel model = null!;

    [GlobalSetup]
    public void Setup()
    {
        Storage.Files = new MemoryFiles();
        model = Load();
        var kinds = CharacterDefStore.GetAll().Values.ToArray();
        for (int i = 0; i < 2000; i++)
            model.data.character_inventory.Add(new(i, kinds[i % kinds.Length], is_clean: false, 1 + i % 200, null));
        model.SaveLocalInstant();
    }

    /// <summary>What a start of the game waits for.</summary>
    [Benchmark]
    public VostleProfileModel Load()
    {
        var loaded = new VostleProfileModel();
        loaded.Init();
        return loaded;
    }

    /// <summary>The part of a save that a frame waits for; the rest runs beside the frames.</summary>
    [Benchmark] public VostleProfileData Copy() => RecordCopy.Of(model.data);

    [Benchmark] public byte[] WriteJson() => ProfileJson.WriteBytes(model.data);

    [Benchmark] public void Save() => model.SaveLocalInstant();
}

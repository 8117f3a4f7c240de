using BenchmarkDotNet.Attributes;
using Vostle;

namespace Bench;

/// <summary>A player of many months: 2,000 monsters.</summary>
[MemoryDiagnoser]
public class ProfileBench
{
    private readonly VostleProfileData data = new();
    private string text = "";

    [GlobalSetup]
    public void Setup()
    {
        var kinds = CharacterDefStore.GetAll().Values.ToArray();
        for (int i = 0; i < 2000; i++)
            data.character_inventory.Add(new(i, kinds[i % kinds.Length], is_clean: false, 1 + i % 200, null));
        text = ProfileJson.Write(data);
    }

    [Benchmark] public byte[] Write() => ProfileJson.WriteBytes(data);

    [Benchmark] public VostleProfileData Read() => ProfileJson.Read<VostleProfileData>(text);
}

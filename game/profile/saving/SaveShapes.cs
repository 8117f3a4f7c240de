using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>What the save consists of, found out by the compiler: to do so at every start takes longer than reading a long game.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(VostleProfileData))]
internal sealed partial class SaveShapes : JsonSerializerContext;

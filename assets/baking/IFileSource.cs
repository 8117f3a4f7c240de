namespace Assets;

/// <summary>One file that the game finds beside its textures, such as "sounds/coin.wav", and how its content is made.</summary>
public sealed record BakedFile(string Path, Func<byte[]> Make);

/// <summary>Files that are no pictures. Every class that implements it is found by itself, as with pictures.</summary>
public interface IFileSource
{
    IEnumerable<BakedFile> Files();
}

namespace Engine;

/// <summary>A loaded scene. Objects belong to the one that was newest when they were made, wherever they stand, and die with it.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
}

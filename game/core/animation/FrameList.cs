using Engine;

namespace Vostle;

/// <summary>An animation that a template names.</summary>
public sealed record FrameList(string name, IReadOnlyList<Sprite> sprites, float fps);

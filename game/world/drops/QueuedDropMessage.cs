namespace Vostle;

/// <summary>A new monster that waits for its card.</summary>
public readonly record struct QueuedDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason);

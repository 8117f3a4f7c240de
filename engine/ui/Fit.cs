namespace Engine;

/// <summary>Which of its sizes a rectangle takes from what it holds.</summary>
[Flags]
public enum Fit { None, Width, Height, Both }

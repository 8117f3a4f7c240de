using System.Numerics;

namespace Engine;

public enum PointerButton { Primary, Secondary, Middle }

internal enum InputKind { Down, Move, Up, Cancel, Leave, Wheel, Key, Text }

/// <summary>What has happened at a window or in a test, waiting for its place in the frame.</summary>
internal readonly record struct InputEvent(InputKind Kind, int Id = 0, Vector2 Position = default, PointerButton Button = default, Vector2 Wheel = default, Key Key = default, string Text = "");

using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Destroyed counts as none: <c>== null</c> and <c>?.</c> miss it, these don't.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? x) => x is { IsGone: false };

    public static bool Exists([NotNullWhen(true)] this Component? x) => x is { IsGone: false, Owner: null or { IsGone: false } };

    public static SceneObject? OrNone(this SceneObject? x) => x.Exists() ? x : null;

    public static T? OrNone<T>(this T? x) where T : Component => x.Exists() ? x : null;
}

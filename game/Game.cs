using System.Reflection;
using Engine;

namespace Vostle;

/// <summary>The way in: makes all templates and scenes known, then opens the first scene.</summary>
public static class Game
{
    private static bool isPrepared;

    /// <summary>Each folder lists its own templates and scenes, in classes that carry <see cref="ContentAttribute"/>.</summary>
    public static void Prepare()
    {
        if (isPrepared) return;
        isPrepared = true;
        Texts.Load(typeof(Game).Assembly);
        foreach (var type in MarkedTypes.In<ContentAttribute>(typeof(Game).Assembly))
            type.GetMethod("Register", BindingFlags.Public | BindingFlags.Static, [])!.Invoke(null, null);
    }

    public static void Open()
    {
        Prepare();
        Scenes.LoadAlone("preloader");
    }
}

/// <summary>On a static class with a method <c>Register()</c> that makes templates, scenes or texts of its folder known.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ContentAttribute : Attribute;

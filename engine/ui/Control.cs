namespace Engine;

/// <summary>What can be used by touch: buttons, toggles, sliders.</summary>
public abstract class Control : Component
{
    internal static void RefreshBelow(SceneObject x)
    {
    }
}

using Engine;

namespace Vostle;

/// <summary>A short notice that rises and fades.</summary>
public sealed class FloatyText : Component
{
    public Label text;
    public float ttl = 2.5f;

    public void Init(string str) { }
}

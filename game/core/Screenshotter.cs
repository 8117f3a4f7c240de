using Engine;

namespace Vostle;

/// <summary>S writes a picture of the screen into the data folder.</summary>
public sealed class Screenshotter : Component, ILate
{
    public void Late(float dt)
    {
        if (Keys.Down(Key.S)) Storage.Write("screenshot.png", Png.Write(Host.Current!.Shot()));
    }
}

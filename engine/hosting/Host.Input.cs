namespace Engine;

public sealed partial class Host
{
    private void DeliverInput()
    {
    }
}

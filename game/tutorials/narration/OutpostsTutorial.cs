namespace Vostle;

public sealed class OutpostsTutorial() : Remark(
    "outposts",
    "Raise the flag at the end of the outpost to claim it for your team. Once claimed, you can teleport to the furthest outpost from your home base.", 9)
{
    protected override bool IsTime() => Map?.IsOutpost() == true;
}

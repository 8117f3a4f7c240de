using Engine;

namespace Vostle;

public sealed class FusionTutorial() : Hint("fusion", "Monsters take time to fuse, but you can skip the wait with a time warp spell from the shop.", 8)
{
    protected override bool IsTime() => Profile.data.fusion_fodder != null && Objects.Find<SecretLab>() != null;
}

using Engine;

namespace Vostle;

/// <summary>A card with a few words for whoever starts for the first time. A tap closes it.</summary>
public sealed class Story : Component
{
    private const float fade_time = 1;

    public Label text;
    public QVButton button;

    protected override void Started()
    {
        var profile = VostleUtil.GetProfile();
        if (profile.data.has_checked_for_initial_cloud_save) Destroy(Owner);
        button.OnClick += () =>
        {
            profile.data.has_checked_for_initial_cloud_save = true;
            profile.SaveLocal();
            var group = Get<Group>()!;
            group.Interactable = false;
            group.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
        };
    }
}

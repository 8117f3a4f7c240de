using Engine;

namespace Vostle;

[Content]
public static class AccursedTemplates
{
    public static void Register()
    {
        PlayServices.Share<AccursedFlash>();
        Templates.Register("hud/over/accursed_flash", static () =>
        {
            var light = new Image();
            return new("") { Rectangle.Fill(), new AccursedFlash { flash_bg = light, accursed_sfx = AudioClips.Get("accursed_sfx") }, light.Fill().Hidden() };
        });
        Templates.Register("icons/accursed_amplifier", static () =>
        {
            var (view, button, label, _) = IconFlag.Make(ButtonColor.GREEN, Icon.Of("amplifier"), lines: 4);
            view.Add(new AccursedAmplifierEntrypoint { button = button, label = label });
            return view;
        });
    }
}

using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>A monster's numbers one below the other, with what it lately did in fights.</summary>
public sealed class CharacterStats : Component
{
    public SceneObject stats_container;
    public Label vit_text;
    public Label str_text;
    public Label int_text;
    public Label spd_text;
    public Label dps_text;
    public Label hps_text;

    public void Init(CharacterInstance character)
    {
        vit_text.Text = $"VIT {character.vit}";
        str_text.Text = $"STR {character.str}";
        int_text.Text = $"INT {character.@int}";
        spd_text.Text = string.Create(CultureInfo.InvariantCulture, $"SPD {character.atk_spd:N2}");
        dps_text.Text = string.Create(CultureInfo.InvariantCulture, $"eDPS {character.GetDPS():N0}");
        hps_text.Text = string.Create(CultureInfo.InvariantCulture, $"eHPS {character.GetHPS():N0}");
    }
}

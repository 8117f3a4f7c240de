using Engine;

namespace Vostle;

public sealed class OfflineProgressDialog : Component
{
    public void Init(WorkArea work_area, double time_away, long away_gold, List<CharacterInstance?> away_characters, FastTravelUI fast_travel_ui) { }
}

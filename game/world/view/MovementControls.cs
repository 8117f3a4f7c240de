using Engine;

namespace Vostle;

/// <summary>Taps and drags on the world.</summary>
public sealed class MovementControls : Component
{
    public TapBattery tap_battery;
    public WorldParty? player_party;

    public void Init(WorldParty player_party, PlayScene play_scene) => this.player_party = player_party;
}

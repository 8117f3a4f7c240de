using Engine;

namespace Vostle;

/// <summary>Turns items and monsters into better ones.</summary>
public sealed partial class AlchemistImpl(BuildingInstance instance) : BuildingImpl
{
    public readonly BuildingInstance instance = instance;
    public Action<ItemType>? on_complete_transformation;
    public Action<ItemType>? on_complete_condensation;
    public Action<CharacterInstance>? on_complete_rarification;

    public void ResetCooldowns() { }

    public override void Announce(NotificationsView notifications)
    {
        on_complete_transformation += item =>
        {
            if (item != ItemType.NONE) Tell("TRANSFORMER", ItemTypeHelpers.GetSprite(item));
        };
        on_complete_condensation += item => Tell("CONDENSER", ItemTypeHelpers.GetSprite(item));
        on_complete_rarification += monster => Tell("RARIFIER", CharacterDataHelpers.GetSprite(monster.def.personality, 0));

        void Tell(string heading, Sprite? icon) => notifications.Queue(new(heading, "Cooldown complete", icon));
    }
}

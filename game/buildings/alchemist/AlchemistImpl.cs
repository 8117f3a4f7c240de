/*
 * Owns the three machines of the alchemist, advances them and passes on what they finish. Step
 * drives them while the network's time is known; a machine that finishes raises its own event,
 * which the constructor relays to the event of the same name here. Announce listens to those
 * relayed events and queues a notice for each product.
 */
using Engine;

namespace Vostle;

/// <summary>Three machines that turn items and monsters into others.</summary>
public sealed partial class AlchemistImpl : BuildingImpl
{
    public readonly BuildingInstance instance;
    public readonly AlchemistTransformer transformer = new();
    public readonly AlchemistCondenser condenser = new();
    public readonly AlchemistRarifier rarifier = new();
    public Action<ItemType>? on_complete_transformation;
    public Action<ItemType>? on_complete_condensation;
    public Action<CharacterInstance>? on_complete_rarification;

    public AlchemistImpl(BuildingInstance instance)
    {
        this.instance = instance;
        // The lambda reads the field when the machine finishes, so listeners added after
        // construction are heard too.
        transformer.on_complete_transformation += item => on_complete_transformation.Raise(item);
        condenser.on_complete_condensation += item => on_complete_condensation.Raise(item);
        rarifier.on_complete_rarification += monster => on_complete_rarification.Raise(monster);
    }

    public bool IsOnline() => QVTime.instance.NetworkNowSecs > 0;

    public override void Step(float dt)
    {
        if (!IsOnline()) return;
        transformer.Step(dt);
        condenser.Step(dt);
        rarifier.Step(dt);
    }

    /// <summary>Whatever cools down is ready at once.</summary>
    public void ResetCooldowns()
    {
        // Unlike ForceCompleteTransform this takes no gems, but the listeners are told just the
        // same.
        transformer.CompleteTransform();
        condenser.CompleteCondense();
        rarifier.CompleteRarify();
    }

    public override void Announce(NotificationsView notifications)
    {
        // Each call adds another set of listeners, so a second call would queue every notice
        // twice.
        on_complete_transformation += item =>
        {
            // NONE stands for a destroyed item, which has no picture to show and gets no notice.
            if (item != ItemType.NONE) Tell("TRANSFORMER", ItemTypeHelpers.GetSprite(item));
        };
        on_complete_condensation += item => Tell("CONDENSER", ItemTypeHelpers.GetSprite(item));
        on_complete_rarification += monster => Tell("RARIFIER", CharacterDataHelpers.GetSprite(monster.def.personality, 0));

        void Tell(string heading, Sprite? icon) => notifications.Queue(new(heading, "Cooldown complete", icon));
    }
}

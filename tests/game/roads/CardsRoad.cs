/*
 * Drops monsters at the feet of the team and follows the card each one brings, until it is kept
 * or, with a full bag, never shown. The captures share one bag, so each count builds on the one
 * before and their order matters. Chance is replaced by chosen numbers just before a reroll is
 * confirmed.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whoever is captured has a card: kept by itself, kept by hand, rolled for in vain and with luck, and left outside a full bag.</summary>
public sealed class CardsRoad : Road
{
    /// <summary>
    /// Only for moments when a card is open; waits that expect it to vanish ask Objects.Find
    /// themselves.
    /// </summary>
    private static RerollableDropItem Card => Objects.Find<RerollableDropItem>()!;

    private static List<CharacterInstance> Bag => Profile.data.character_inventory;

    /// <summary>It lies where the team stands.</summary>
    private void Capture(CharacterPersonality kind) =>
        Scene.world.SpawnWorldItem(Profile.CreateCharacter(CharacterDefStore.Get(kind), false, 1, null), Scene.GetPlayerParty()!.GetLeader()!.Owner.WorldPosition);

    private void ReachCard(string station)
    {
        // A usable button is not enough: the panel must also have come to rest, or a press could
        // miss it.
        Reach(station, static () => Objects.Find<RerollableDropItem>() is { keep_button.IsInteractable: true } card && !Tweens.IsAnimating(card.panel.Owner), 5);
        // Nobody decides sooner.
        host.Run(0.2f);
    }

    private void Reroll(double luck)
    {
        Press(Card.reroll_button);
        Station("really?");
        // The first press only asks, the second one rolls, so the numbers are put in place between
        // them. They are not taken back here.
        EngineRandom.Source = new SteeredRandom(luck, 0);
        Press(Card.reroll_button);
    }

    [Fact]
    public void Captures_of_an_evening()
    {
        PlayAtHome();
        Uncover();
        Profile.data.gems = 100;
        int owned = Bag.Count;
        Capture(CharacterPersonality.TOAD);
        ReachCard("a toad");
        host.Run(2);
        Station("two seconds later");
        // Nobody presses anything, so the card has to close by itself.
        Reach("kept", static () => Objects.Find<RerollableDropItem>() == null, 4);
        Assert.Equal(owned + 1, Bag.Count);

        Capture(CharacterPersonality.WARRIOR);
        ReachCard("a warrior");
        // With 0.9 the roll fails and the warrior stays; with 0.1, further down, an epic monster
        // takes the octopus's place.
        Reroll(0.9);
        Station("no luck");
        Reach("kept all the same", static () => Objects.Find<RerollableDropItem>() == null, 2);
        // New monsters are added at the end of the bag, so the last one is the latest capture.
        Assert.Equal((owned + 2, CharacterPersonality.WARRIOR), (Bag.Count, Bag[^1].def.personality));

        Capture(CharacterPersonality.OCTOPUS);
        ReachCard("an octopus");
        Reroll(0.1);
        Station("luck");
        Reach("somebody rarer", static () => Objects.Find<RerollableDropItem>() == null, 3);
        Assert.Equal((owned + 3, CharacterRarity.EPIC), (Bag.Count, Bag[^1].def.rarity));

        Capture(CharacterPersonality.PHOENIX);
        Reach("a capsule", static () => Objects.Find<RerollableDropItem>() is { capsule.Owner.IsLive: true }, 2);
        host.Run(1);
        Station("it trembles");
        ReachCard("a phoenix");
        Press(Card.keep_button);
        Assert.Equal(owned + 4, Bag.Count);

        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Catch();
        Capture(CharacterPersonality.ANGEL);
        host.Run(3);
        Station("a full bag");
        // With no room left, the monster stays lying in the world as the single item, and no card
        // opens.
        Assert.Single(Scene.world.items);
        Assert.Null(Objects.Find<RerollableDropItem>());
    }
}

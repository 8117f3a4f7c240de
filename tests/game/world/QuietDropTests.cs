using Engine;
using Vostle;

namespace Tests;

/// <summary>Everyday captures while the player is busy on another page.</summary>
public sealed class QuietDropTests : GameFixture
{
    [Theory]
    [InlineData(CharacterPersonality.TOAD, false)]
    [InlineData(CharacterPersonality.GRIFFIN, true)]
    public void Only_a_rare_one_comes_over_what_is_read(CharacterPersonality kind, bool hasCard)
    {
        PlayAtHome();
        Profile.data.num_characters_captured = 100;
        Scene.work_area.GoToRegularInventoryScene();
        host.Run(1);
        var caught = Profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null);
        Profile.AddCharacterToRerollInventory(caught, CharacterSourcesAndSinks.DROP, true);
        host.Run(0.5f);
        Assert.Equal((hasCard, !hasCard), (Objects.Find<RerollableDropItem>() != null, Profile.data.character_inventory.Contains(caught)));
    }

    [Fact]
    public void The_card_of_a_rare_one_waits_for_a_busy_hand()
    {
        PlayAtHome();
        Scene.work_area.GoToRegularInventoryScene();
        host.Run(1);
        host.Tap(new System.Numerics.Vector2(270, 480));
        host.Frame();
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Run(3);
        Assert.Null(Objects.Find<RerollableDropItem>());
        host.Run(3);
        Assert.NotNull(Objects.Find<RerollableDropItem>());
    }
}

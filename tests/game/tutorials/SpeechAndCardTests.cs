using Engine;
using Vostle;

namespace Tests;

public sealed class SpeechAndCardTests : GameFixture
{
    private static bool HasCard => Objects.Find<RerollableDropItem>() != null;

    private static bool HasSpeech => Scene.dialogue.active_messages.Count > 0;

    private static void Capture() =>
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null), CharacterSourcesAndSinks.DROP, true);

    [Fact]
    public void The_guide_speaks_of_an_old_god_when_no_card_hides_him()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "bosses");
        PlayAtHome();
        Uncover();
        host.Tap(new System.Numerics.Vector2(5, 300));
        Capture();
        Capture();
        Scene.world.SetChunkIdx(new(0, 17, WorldID.REGULAR), 1, false);
        Assert.True(BiomeIDHelpers.IsBoss(Scene.world.GetCurrentChunk()!.GetBiome()));
        for (int cards = 0; cards < 2; cards++)
        {
            Assert.True(host.RunUntil(static () => HasCard, 2));
            host.Run(2);
            Assert.False(HasSpeech);
            Objects.Find<RerollableDropItem>()!.keep_button.Press();
            host.Run(0.3f);
        }
        Assert.True(host.RunUntil(static () => HasSpeech, 2));
    }
}

using Engine;
using Vostle;

namespace Tests;

/// <summary>Nobody has to read what somebody says and who was captured at the same time.</summary>
public sealed class SpeechAndCardTests : GameFixture
{
    private static bool HasCard => Objects.Find<RerollableDropItem>() != null;

    private static bool HasSpeech => Scene.dialogue.active_messages.Count > 0;

    private static void Capture() =>
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null), CharacterSourcesAndSinks.DROP, true);

    /// <summary>Whoever asks for a deed may be asking for the capture, and whoever goes on playing under an open bubble has read it.</summary>
    [Theory]
    [InlineData("a remark", 8, true, 7.5f, 9.5f)]
    [InlineData("news that can't be tapped away", 4, false, 3.5f, 5.5f)]
    [InlineData("a bubble that nobody taps", -1, true, 25, 32)]
    [InlineData("a request", -1, false, 0, 0.2f)]
    public void A_card_waits_for_who_speaks_by_himself(string words, double ttl, bool is_skippable, float earliest, float latest)
    {
        PlayAtHome();
        Uncover();
        Scene.dialogue.Say(words, ttl, is_skippable);
        Capture();
        for (float time = 0; time < earliest; time += 0.5f)
        {
            Assert.False(HasCard, $"{words} {time}");
            host.Tap(new System.Numerics.Vector2(270, 650));
            host.Run(0.5f);
        }
        Assert.True(host.RunUntil(static () => HasCard, latest - earliest));
    }

    [Fact]
    public void No_card_comes_between_two_bubbles_of_one_talk()
    {
        PlayAtHome();
        Uncover();
        Scene.Run(Talk());
        host.Frame();
        Capture();
        for (int i = 0; i < 3; i++)
        {
            host.Run(2);
            host.Tap(Scene.dialogue.active_messages[^1].Owner);
            Assert.False(host.RunUntil(static () => HasCard, 0.4f));
        }
        Assert.True(host.RunUntil(static () => HasCard, 1));

        static IEnumerator<Wait> Talk()
        {
            foreach (string words in (string[])["One", "Two", "Three"]) yield return Wait.For(Scene.dialogue.Say(words, -1, position: DialoguePosition.TOP));
        }
    }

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
        Capture();
        host.Run(5);
        Assert.Equal((true, false), (HasSpeech, HasCard));
    }
}

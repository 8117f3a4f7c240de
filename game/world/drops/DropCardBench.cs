using Engine;

namespace Vostle;

/// <summary>A monster of each rarity, one card after the other; the first one is rerolled.</summary>
public sealed class DropCardBench : SceneTest
{
    private static readonly CharacterPersonality[] kinds =
        [CharacterPersonality.TOAD, CharacterPersonality.OCTOPUS, CharacterPersonality.GRIFFIN, CharacterPersonality.PHOENIX, CharacterPersonality.ANGEL];

    public override void Open()
    {
        BenchPage.OpenGame(Drop);
        Until("a card is shown", static () => Objects.Find<RerollableDropItem>() != null);
    }

    private static void Drop()
    {
        var profile = VostleUtil.GetProfile();
        profile.data.gems = 1284;
        foreach (var kind in kinds)
            profile.AddCharacterToRerollInventory(profile.CreateCharacter(CharacterDefStore.Get(kind), false, 1, null), CharacterSourcesAndSinks.DROP, true);
    }
}

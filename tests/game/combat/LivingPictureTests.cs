/*
 * Puts the monsters' pictures on a canvas and checks that a change of frame does not shift them,
 * while a tap moves one only for a moment.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class LivingPictureTests : UiFixture
{
    /// <summary>Large ones are shown where their faces are, whichever frame that is.</summary>
    [Fact]
    public void Whoever_breathes_or_leaps_keeps_the_place_in_the_window()
    {
        // Negative kinds are skipped, and OfType drops those for which GetSprite gives null.
        var pictures = Enum.GetValues<CharacterPersonality>().Where(static kind => kind >= 0)
            .Select(static kind => CharacterDataHelpers.GetSprite(kind, 0)).OfType<Sprite>().Select(static sprite => new Image { Sprite = sprite }).ToList();
        foreach (var picture in pictures) canvas.Add(MonsterWindow.Living(picture).At(0, 0, 58, 51));
        host.Run(0.1f);
        var places = Places();
        host.Run(0.7f);
        Assert.All(pictures, static picture => Assert.EndsWith("_breath", picture.Sprite!.Name));
        Assert.Equal(places, Places());
        host.Tap(pictures[^1].Owner);
        host.Run(0.2f);
        // The tapped picture is caught in mid-leap; half a second later it must be back.
        Assert.NotEqual(places[^1], Places()[^1]);
        host.Run(0.5f);
        Assert.Equal(places, Places());

        List<Vector2> Places() => pictures.ConvertAll(static picture => picture.Owner.WorldPosition);
    }
}

/*
 * Keys the lookup of ThingProvider by each sprite's Name.
 */
using Engine;

namespace Vostle;

public sealed class SpriteProvider : ThingProvider<Sprite>
{
    protected override string NameOf(Sprite thing) => thing.Name;
}

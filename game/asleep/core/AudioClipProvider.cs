/*
 * Keys the lookup of ThingProvider by each audio clip's Name.
 */
using Engine;

namespace Vostle;

public sealed class AudioClipProvider : ThingProvider<AudioClip>
{
    protected override string NameOf(AudioClip thing) => thing.Name;
}

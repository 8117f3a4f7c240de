namespace Assets;

/// <summary>Things that stand among the monsters in several worlds. They share the monsters' texture, so that drawing them costs no change of texture.</summary>
public sealed class PropScenery() : Scenery("main", Shelves.World)
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        .. Frames("outpost_flag_raise", 8, OutpostFlag.Raise),
        .. Frames("outpost_flag_wave", 4, OutpostFlag.Wave),
    ];
}

using Engine;

namespace Vostle;

/// <summary>A world with no more around it than its bodies need. Whoever makes it sets up the camera.</summary>
internal static class BareWorld
{
    public static World Make(SceneObject root)
    {
        Templates.Place(new("gui_camera", "gui_cam") { new Camera { HalfHeight = 4.5f } });
        Templates.Place(new("gui", "scene_canvas")
        {
            new Rectangle(), new Canvas { Order = 10 },
            new SceneObject("floating_text_container") { Rectangle.Fill() },
            new SceneObject("hp_bar_container") { Rectangle.Fill() },
        }, root);
        var world = new World
        {
            world_character_fab = Templates.Get("world/character"), world_chunk_fab = Templates.Get("world/chunk"), item_view_fab = Templates.Get("world/item"),
        };
        Templates.Place(new("world") { world }, root);
        return world;
    }
}

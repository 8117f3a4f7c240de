/*
 * Fills the list rows of the formations screen and the small monster pictures in them. Init sets
 * what stays the same for a formation, then Sync sets what changes: the active mark and either the
 * mastery bar with its countdown or the mastered row. Frame repeats Sync, so a row follows
 * FormationSystem without being rebuilt.
 */
using Engine;

namespace Vostle;

/// <summary>A formation with its monsters, its bonus and how far it is mastered.</summary>
public sealed class FormationListItem : Component, IFrame
{
    public Template character_fab;
    public Label id_text;
    public Label active_text;
    public Label timer_text;
    public Label effects_text;
    public SceneObject character_container;
    public SceneObject mastery_bar;
    public Rectangle mastery_fill;
    public SceneObject mastered_row;
    public FormationInstance? instance;

    public void Init(FormationInstance instance)
    {
        this.instance = instance;
        var def = instance.GetDef();
        id_text.Text = $"#{def.id} - {FormationHelpers.ToLocalizedName(def.droprate)}";
        effects_text.Text = instance.GetLocalizedDescription();
        // Pictures from an earlier Init go first, so a row can be given another formation.
        EngineUtil.DestroyAllChildren(character_container);
        foreach (var member in def.characters) Templates.Make<FormationMemberListItem>(character_fab, character_container).Init(member.personality);
        Sync(instance);
    }

    public void Frame(float dt)
    {
        // A row that has had no Init yet has nothing to show.
        if (instance != null) Sync(instance);
    }

    private void Sync(FormationInstance instance)
    {
        active_text.Owner.Active = instance.IsActive();
        mastery_bar.Active = !instance.mastery_complete;
        mastered_row.Active = instance.mastery_complete;
        // The bar and its timer are hidden by now, so they need no more updates.
        if (instance.mastery_complete) return;
        mastery_fill.AnchorMax = new((float)instance.GetMasteryProgress(), mastery_fill.AnchorMax.Y);
        // The fraction of a second is cut off. With 7500 seconds required and 100.5 learnt, 7399
        // are left, shown as 2:03:19.
        long left = (long)(instance.GetDef().mastery_time_required - instance.mastery_accum);
        if (left >= 0) timer_text.Write($"{left / 3600}:{left / 60 % 60:00}:{left % 60:00}");
    }
}

/// <summary>The picture of one monster that a formation needs.</summary>
public sealed class FormationMemberListItem : Component
{
    public void Init(CharacterPersonality personality)
    {
        Get<CharacterPortrait>()!.Init(personality, false, 0);
        Get<Tooltipped>()!.Init(
            $"{CharacterDataHelpers.GetLocalizedString(personality)}/{CharacterDefStore.Get(personality).tribe}",
            HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);
    }
}

/// <summary>A monster in a group that is being put together.</summary>
public sealed class FormationResearchMember : Component
{
    public Image image;
    public QVButton remove_button;

    public void Init(CharacterInstance character, bool disallow_removal, Action? on_remove)
    {
        image.Sprite = CharacterDataHelpers.GetSprite(character.def.personality, 0);
        image.SetNativeSize();
        // Each call adds another handler, so Init belongs once to each object.
        remove_button.OnClick += () => on_remove.Raise();
        remove_button.Owner.Active = !disallow_removal;
    }
}

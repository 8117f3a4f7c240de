using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Pages behind a row of tabs. They fade into each other; the last of several quick taps wins.</summary>
public sealed class TabbedInterface : Component, IFrame
{
    private const float fade_time = 0.35f, fade_in_delay = 0.125f;
    /// <summary>Seconds after which the new page is seen clearly, and can be pressed. The old one can't be any more.</summary>
    private const float press_delay = 0.25f;

    private int active_idx;
    private int queued_tab_idx = -1;
    private bool is_transitioning;
    private Vector2 home_pos;

    public Action<int>? on_change_tab;
    public List<QVButton> tabs = [];
    /// <summary>The pages in the order of their tabs, each with a group.</summary>
    public List<SceneObject> pages = [];

    protected override void Started()
    {
        for (int i = 0; i < tabs.Count; i++)
        {
            int idx = i;
            tabs[i].OnClick += () => ChangeTab(idx);
        }
    }

    /// <summary>Shows a page without a fade.</summary>
    public void Init(int start_page_idx)
    {
        SyncTabs();
        if (pages.Count > 0) home_pos = pages[0].Get<Rectangle>()!.Anchored;
        is_transitioning = true;
        ChangeTab(start_page_idx);
        for (int i = 0; i < pages.Count; i++)
        {
            pages[i].Active = i == start_page_idx;
            var group = pages[i].Get<Group>()!;
            (group.Alpha, group.TakesTouches) = (i == start_page_idx ? 1 : 0, true);
        }
        (queued_tab_idx, is_transitioning) = (-1, false);
    }

    public int GetCurrentTabIdx() => active_idx;

    public void AddTab(QVButton tab) => tabs.Add(tab);

    public void ChangeTab(string tab_name)
    {
        int i = pages.FindIndex(page => page.Name == tab_name);
        if (i >= 0) ChangeTab(i);
        else Log.Info("not found: " + tab_name);
    }

    public void ChangeTab(int i)
    {
        active_idx = i;
        SyncTabs();
        FadePages(i);
        on_change_tab.Raise(i);
    }

    public void Frame(float dt)
    {
        if (queued_tab_idx < 0 || is_transitioning) return;
        int next = queued_tab_idx;
        queued_tab_idx = -1;
        FadePages(next);
    }

    /// <summary>Switches the tab of the open page off, with its tip: the name would lie over the page.</summary>
    private void SyncTabs()
    {
        for (int i = 0; i < tabs.Count; i++)
        {
            tabs[i].Interactable = i != active_idx;
            if (tabs[i].Get<Tooltipped>() is { } name) name.Enabled = i != active_idx;
        }
    }

    private void FadePages(int shown)
    {
        if (is_transitioning)
        {
            queued_tab_idx = shown;
            return;
        }
        is_transitioning = true;
        for (int i = 0; i < pages.Count; i++)
        {
            pages[i].Get<Group>()!.TakesTouches = false;
            if (i == shown) FadeIn(pages[i]);
            else FadeOut(pages[i]);
        }
        if (pages.Count > 0) Tweens.Later(press_delay, () => pages[shown].Get<Group>()!.TakesTouches = true).Real().Bind(Owner);
        Tweens.Later(fade_time, () => is_transitioning = false).Real();
    }

    private static void FadeIn(SceneObject page)
    {
        page.Active = true;
        var group = page.Get<Group>()!;
        group.Alpha = 0;
        group.Fade(1, fade_time).Delay(fade_in_delay).Real();
    }

    private void FadeOut(SceneObject page)
    {
        var group = page.Get<Group>()!;
        group.Fade(0, fade_time).Real().OnComplete(() =>
        {
            page.Active = false;
            group.Alpha = 1;
            page.Get<Rectangle>()!.Anchored = home_pos;
        });
    }
}

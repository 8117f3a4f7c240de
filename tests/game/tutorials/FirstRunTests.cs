namespace Tests;

/// <summary>From the first question to a full team that knows its places.</summary>
public sealed class FirstRunTests() : LessonFixture(is_new: true)
{
    [Theory]
    [InlineData("nothing")]
    [InlineData("back key")]
    [InlineData("restless fingers")]
    [InlineData("away")]
    [InlineData("other screen")]
    [InlineData("defeat")]
    [InlineData("no network")]
    [InlineData("killed")]
    [InlineData("quit")]
    public void Whatever_happens_at_every_step_the_first_steps_are_finished(string trouble)
    {
        if (trouble == "no network") host.Web.On("/default/", static _ => new(0));
        Learn(trouble, static () => Profile.GetTutorialProgress("return_home") > 0, 3600);
        Assert.True(Profile.GetTutorialProgress("startup") > 0);
    }
}

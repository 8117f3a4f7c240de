using Engine;

namespace Tests;

public sealed class PhysicsTests : IDisposable
{
    private readonly Host host = Host.Headless();

    public void Dispose() => host.Dispose();

    private sealed class Counter : Component, ITrigger
    {
        public int Contacts, Steps;

        public void Entered(Box other) => Contacts++;

        public void Stays(Box other) => Steps++;
    }

    [Fact]
    public void A_contact_is_told_once_and_in_every_step_and_begins_anew_when_the_body_was_away()
    {
        var counter = new Counter();
        Templates.Place(new("trigger") { new Box { Size = new(1), IsTrigger = true }, counter });
        var body = Templates.Place(new("body") { new Box { Size = new(1) } });
        void Step() => host.Frame(Clock.Step);

        for (int i = 0; i < 3; i++) Step();
        Assert.Equal((1, 3), (counter.Contacts, counter.Steps));
        body.X = 5;
        Step();
        body.X = 0;
        Step();
        Assert.Equal((2, 4), (counter.Contacts, counter.Steps));
        body.Active = false;
        body.Active = true;
        Step();
        Assert.Equal((3, 5), (counter.Contacts, counter.Steps));
    }
}

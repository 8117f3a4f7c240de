namespace Vostle;

/// <summary>One time at which an event runs.</summary>
public sealed record EventScheduleEntry(string instance_id, string event_id, DateTime start, DateTime end);

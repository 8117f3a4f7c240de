namespace Vostle;

/// <summary>One event as the game's own server takes it. The names of the fields are the keys.</summary>
public sealed class VelmoraEvent
{
    public string guid = $"{Guid.NewGuid()}";
    public string session_id = "";
    public string app_id = "";
    public string name = "";
    /// <summary>Shared with other listeners.</summary>
    public IReadOnlyDictionary<string, object>? fields;
    public string user_id = "";
    public string app_version = "";
    public string device_model = "";
    public string operating_system = "";
    public string platform = "";
    /// <summary>By the server's clock.</summary>
    public DateTime time;
}

/// <summary>A stretch of play without a long absence.</summary>
public sealed class VelmoraSession(DateTime now)
{
    private const double max_offline_time = 600;

    public string session_id = $"{Guid.NewGuid()}";
    public DateTime start_time = now;
    public DateTime last_checkin_time = now;

    public void CheckIn(DateTime now)
    {
        if ((now - last_checkin_time).TotalSeconds > max_offline_time) (session_id, start_time, last_checkin_time) = ($"{Guid.NewGuid()}", now, now);
        else if (now > last_checkin_time) last_checkin_time = now;
    }
}

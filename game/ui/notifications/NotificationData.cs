using Engine;

namespace Vostle;

/// <summary>What a banner says. It shows a monster of the player's, else a kind of monster, else a picture.</summary>
public sealed class NotificationData(string heading, string description, long gold, long gems, long tickets)
{
    public string heading = heading;
    public string description = description;
    public Sprite? icon;
    public CharacterPersonality character = CharacterPersonality.NONE;
    public CharacterInstance? character_instance;
    public long gold_reward = gold;
    public long gem_reward = gems;
    public long ticket_reward = tickets;

    public NotificationData(string heading, string description, Sprite? icon, long gold = 0, long gems = 0, long tickets = 0)
        : this(heading, description, gold, gems, tickets) => this.icon = icon;

    public NotificationData(string heading, string description, CharacterPersonality character, long gold = 0, long gems = 0, long tickets = 0)
        : this(heading, description, gold, gems, tickets) => this.character = character;

    public NotificationData(string heading, string description, CharacterInstance character, long gold = 0, long gems = 0, long tickets = 0)
        : this(heading, description, gold, gems, tickets) => character_instance = character;
}

namespace KeepTheLamp;

// The game neither sends these events nor listens to them, but hot-fix scripts may use them.
public static partial class NotifyConfig
{
    public const string SHOW_NETWORK_LOADING = "m1";
    public const string HIDE_NETWORK_LOADING = "m2";
    public const string PLAYER_QUIT_SEARCH_COMMAND = "m17";
    public const string PLAYER_QUIT_ATTACK_COMMAND = "m19";
    public const string PLAYER_VO_PROPERTY_VALUE_ADD = "m39";
    public const string OPEN_DIALOG_ELEVATOR_CHOICE_FLOOR = "m55";
    public const string ELEVATOR_CHOICE_FLOOR_CLICK_OKBTN = "m56";
}

namespace KeepTheLamp.LocalServer;

/// <summary>Keeps what the world on this machine remembers in the player's save file. Every change of it saves the game.</summary>
internal sealed class Books(LocalWorld world) : IBooks
{
    /// <summary>Topics and fields that have been renamed since <see cref="OldFile"/> was written.</summary>
    private static readonly (string old, string now)[] renamed =
    [
        ("Favours", nameof(PrestigeItems)), ("favours", nameof(Purse.prestige)), ("Lessons", nameof(Skills)),
        ("StageBag", nameof(StoryBag)), ("StageGifts", nameof(StoryGifts)), ("StageHero", nameof(StoryHero)),
    ];

    private VoManger? game;

    /// <summary>How often each balance of the game had changed when it was last taken over here.</summary>
    private (int Diamonds, int Coins)? lastSeen;

    /// <summary>Where earlier versions kept the books.</summary>
    private static string OldFile => Path.Combine(App.DataFolder, "world.json");

    public void Open()
    {
        if (game != null) return;

        VoManger.LoadOrInitNew(Account.PlayerId, this);
        game = VoManger.instance;
        world.Changed += game.Save;
        world.Asked += OnAsked;
    }

    public bool Read(string text)
    {
        if (text.Length > 0) world.Recall(text);
        try
        {
            if (text.Length == 0) return SafeFile.Read(OldFile, RecallOld) != null;

            // The file was taken over at an earlier start. It must never be read again.
            File.Delete(OldFile);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Warning(fault.Message);
        }
        return text.Length > 0;
    }

    public string Write()
    {
        // Before the first login the game's account lacks the diamonds: the save holds them in the books alone.
        if (game!.isAlreadyLogin || lastSeen != null) TakeOverAccount();
        return world.Memories();
    }

    private void OnAsked()
    {
        // Only while no earlier answer is on its way: the game's account lacks its change, which would be lost here.
        if (Web.OpenCommands == 1 && game!.isAlreadyLogin) TakeOverAccount();
    }

    /// <summary>Takes over the balances of the game, which also earns and spends without asking the server.</summary>
    private void TakeOverAccount()
    {
        var account = game!.appVo;
        var saved = SavedAccount.Of(account);

        // If the game hasn't changed a balance, that of the server counts, which may have charged or paid something since.
        if (account.Diamonds.Changes == lastSeen?.Diamonds) saved.diamonds = world.Saved.diamonds;
        if (account.Coins.Changes == lastSeen?.Coins) saved.coins = world.Saved.coins;
        lastSeen = (account.Diamonds.Changes, account.Coins.Changes);
        world.TakeOver(saved);
    }

    private string RecallOld(string text)
    {
        foreach (var (old, now) in renamed) text = text.Replace($"\"{old}\":", $"\"{now}\":");
        world.Recall(text);
        return text;
    }
}

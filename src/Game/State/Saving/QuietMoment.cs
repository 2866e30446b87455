namespace KeepTheLamp;

/// <summary>
/// Waits until no trade is half done, so that a save never holds half of one: between two frames, with no answer of the server on its way.
/// However often it was asked to act until then, it acts once.
/// </summary>
[NoScripts]
public sealed class QuietMoment(Action act)
{
    /// <summary>The most requests that a trade may send one after the other. No trade needs that many.</summary>
    private const int LongestTrade = 100;

    private bool isWanted;

    public void Await()
    {
        if (isWanted) return;

        isWanted = true;
        World.Post(Look);
    }

    /// <summary>Lets trades that have begun finish at once, because no further frame will come.</summary>
    public void Hurry()
    {
        for (var round = 0; isWanted && round < LongestTrade; round++)
        {
            if (Web.OpenCommands == 0) Look();
            else World.HandOverAnswers();
        }
    }

    private void Look()
    {
        if (!isWanted) return;

        if (Web.OpenCommands == 0)
        {
            isWanted = false;
            act();
        }
        else World.Post(Look);
    }
}

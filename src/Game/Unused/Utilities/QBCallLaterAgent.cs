namespace KeepTheLamp;

/// <summary>Calls something later, once or again and again, whether the game is paused or the scene changes.</summary>
public static class QBCallLaterAgent
{
    /// <param name="gapSecond">Real seconds before each call.</param>
    /// <param name="repeatTime">How many calls; below 0, until the answer is disposed of.</param>
    public static QBCallbackFunctionWrap QBCallLater(Action callback, float gapSecond, int repeatTime)
    {
        var call = new QBCallbackFunctionWrap(callback);
        QuillBoxFacade.instance?.StartRoutine(Repeat(call, gapSecond, repeatTime));
        return call;
    }

    private static IEnumerator<Wait> Repeat(QBCallbackFunctionWrap call, float gapSecond, int repeatTime)
    {
        var isEndless = repeatTime < 0;
        do
        {
            yield return Wait.RealSeconds(gapSecond);
            repeatTime--;
            call.TryToInvoke();
        }
        while (call.isValid && (isEndless || repeatTime > 0));
    }
}

/// <summary>One call that is to come. Dispose of it to call it off.</summary>
public sealed class QBCallbackFunctionWrap(Action callback) : IDisposable
{
    private Action? finishCallback = callback;

    public bool isValid => finishCallback != null;

    public void TryToInvoke() => finishCallback?.Invoke();

    public void Dispose() => finishCallback = null;
}

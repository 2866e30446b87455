namespace KeepTheLamp;

/// <summary>Calls a method later, once or repeatedly. This goes on while the game is paused and when the scene changes.</summary>
public static class QBCallLaterAgent
{
    /// <param name="gapSecond">Real seconds before each call.</param>
    /// <param name="repeatTime">The number of calls. Below 0 they go on until the result is disposed.</param>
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

/// <summary>A call that is still to come. Disposing it cancels the call.</summary>
public sealed class QBCallbackFunctionWrap(Action callback) : IDisposable
{
    private Action? finishCallback = callback;

    public bool isValid => finishCallback != null;

    public void TryToInvoke() => finishCallback?.Invoke();

    public void Dispose() => finishCallback = null;
}

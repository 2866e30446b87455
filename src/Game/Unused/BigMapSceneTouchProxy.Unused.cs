namespace KeepTheLamp;

// In the game it ends together with the map.
public sealed partial class BigMapSceneTouchProxy
{
    /// <summary>From now on taps on the map do nothing.</summary>
    public void Destory()
    {
        Gestures.TouchUp.Remove(ClickOnScreen);
        isEnable = false;
    }
}

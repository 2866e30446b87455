namespace KeepTheLamp;

/// <summary>The button that continues the saved run.</summary>
public sealed class WelcomeSceneLoadGameBtn : Component
{
    public void OnClickLoadGameBtn()
    {
        if (WelcomeSceneStartHelper.CheckAgreement()) Tools.Instance.EnterOldGame();
    }
}

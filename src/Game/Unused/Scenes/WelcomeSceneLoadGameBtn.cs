namespace KeepTheLamp;

/// <summary>A button that only goes on with the run that there is.</summary>
public sealed class WelcomeSceneLoadGameBtn : Component
{
    public void OnClickLoadGameBtn()
    {
        if (WelcomeSceneStartHelper.CheckAgreement()) Tools.Instance.EnterOldGame();
    }
}

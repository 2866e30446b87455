/*
 * Checks the kid who offers a video for a present, with an agent that reports each video as
 * watched at once.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class SafeHouseTVKidTests : LoggedInTest
{
    [Test]
    public void A_watched_video_gives_a_present_and_the_next_offer_waits_three_days()
    {
        game.NewRun().OnDay(4).EnterEmptyRoom();
        IADFacade.instance.Agent = new Generous();
        IADFacade.instance.Initialize();
        var before = Carried;

        Offer().Interactive(Tools.Instance.GetPlayer()!.SceneObject);
        game.Step(0.5f);
        game.Press(Key.Enter);

        Assert.That(Carried, Is.GreaterThan(before));
        Assert.That((Offer().IsActive, Time.Scale), Is.EqualTo((false, 1f)));
        game.OnDay(7);
        Assert.That(Offer().IsActive);
    }

    private static int Carried => Current.Player.bagList.Sum(item => item.num);

    /// <summary>
    /// Makes a new kid at each call and steps once, so that he decides afresh whether to show: not
    /// on day 4 once the video is watched, but again on day 7.
    /// </summary>
    private SafeHouseTVKid Offer()
    {
        var kid = new SceneObject("Kid").AddComponent<SafeHouseTVKid>();
        game.Step();
        return kid;
    }

    private sealed class Generous : IIADAgent
    {
        public void Initialize() { }

        public bool IsHaveAD() => true;

        public void PlayAD(Action<bool> finishCallback) => finishCallback(true);
    }
}

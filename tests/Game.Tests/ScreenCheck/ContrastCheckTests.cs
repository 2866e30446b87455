/*
 * Puts one label on a dark card, takes a picture of it and asks ContrastCheck whether the label is
 * too pale. The card fills the canvas, so the pixels that the check counts along the edges of the
 * text have a known colour, #36414a.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.ScreenCheck;

public sealed class ContrastCheckTests : PlayedTest
{
    /// <summary>
    /// #7c929b on the card has a contrast of about 3.2 to 1. That is below the 4.5 for normal
    /// letters but above the 3 for letters from size 24 on, so size 30 alone turns the answer.
    /// </summary>
    [TestCase("<Text text='Hello' color='#efe3c6'/>", false)]
    [TestCase("<Text text='Hello' color='#7c929b'/>", true)]
    [TestCase("<Text text='Hello' color='#7c929b' size='30'/>", false, TestName = "Large letters may be paler")]
    [TestCase("<Text text='+' color='#5d6f78'/>", false, TestName = "A sign is not read")]
    [TestCase("<Text text='Hello' color='#7c929b' outline='2'/>", false, TestName = "A dark line around letters is their ground")]
    [TestCase("<CanvasGroup alpha='0.4'/><Text text='Hello'/>", false, TestName = "What is over is dim on purpose")]
    [TestCase("<Button interactable='false' disabledLabel='#5d6f78'/><Text text='Hello'/>", true, TestName = "A greyed button still says why")]
    public void Finds_letters_that_hardly_stand_out(string label, bool isPale)
    {
        using var content = new ContentFixture(("Scenes/Words.xml", $"""
            <Scene><Object name="Camera"><Camera/></Object><Object name="Canvas"><Canvas/>
              <Object name="Card" margins="0"><Fill color="#36414a"/></Object>
              <Object name="Label" size="200,40" position="80,90">{label.Replace('\'', '"')}</Object>
            </Object></Scene>
            """));
        game.GoTo("Words");
        game.Step(0.1f);

        Assert.That(ContrastCheck.FindFaults(Screen.Capture()).Any(), Is.EqualTo(isPale));
    }
}

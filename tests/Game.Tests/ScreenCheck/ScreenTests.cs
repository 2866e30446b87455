namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>Checks each screen as "Look screens" does, but saves no pictures. Each test is called like its screen state.</summary>
public sealed class ScreenTests
{
    private static IEnumerable<TestCaseData> States =>
        from state in ScreenState.All
        from language in (string[])[GlobalConfig.I18N_EN, GlobalConfig.I18N_ZH]
        select new TestCaseData(state, language).SetName($"{state.Name}_in_{language}");

    [TestCaseSource(nameof(States))]
    public void Can_be_read(ScreenState state, string language)
    {
        if (state.Check(language) is { Count: > 0 } faults) Assert.Fail(string.Join('\n', faults));
    }

    [Test]
    public void A_state_that_shows_something_else_is_named() => Assert.That(
        new ScreenState("StoreDialog_forgotten", _ => { }).Check(GlobalConfig.I18N_EN),
        Is.EqualTo(["\"StoreDialog\" is not on the screen"]));
}

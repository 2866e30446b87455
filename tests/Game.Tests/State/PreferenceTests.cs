namespace KeepTheLamp.Tests.State;

public sealed class PreferenceTests
{
    [Test]
    public void Values_of_all_kinds_come_back_after_a_restart()
    {
        GameDataLocalStore.IsFristGame = true;
        GameDataLocalStore.SetIntArray("Numbers", [4, 5, 6]);
        // The second write must replace the longer array as a whole: [4, 5, 6] and then [7] reads
        // back as [7].
        GameDataLocalStore.SetIntArray("Numbers", [7]);
        GameDataLocalStore.SetStringArray("None", []);
        GameDataLocalStore.SetVector3("Place", new Vector3(1, 2.5f, -3));
        Preferences.Save();
        Preferences.Reload();

        Assert.That(GameDataLocalStore.IsFristGame, Is.True);
        Assert.That(GameDataLocalStore.GetBool("never set"), Is.False);
        Assert.That(GameDataLocalStore.GetIntArray("Numbers"), Is.EqualTo(new[] { 7 }));
        Assert.That(GameDataLocalStore.GetStringArray("None"), Is.Empty);
        Assert.That(GameDataLocalStore.GetVector3("Place"), Is.EqualTo(new Vector3(1, 2.5f, -3)));
    }
}

/*
 * Checks that scripts cannot reach closed classes by a detour through game methods that handle
 * classes themselves. Both tests read the outcome from GlobalConfig.CHANNEL_NAME, which the script
 * can set.
 */
namespace KeepTheLamp.Tests.Core.HotFix;

/// <summary>What a script may not do it can't have the game do for it either.</summary>
public sealed class DetourTests : PlayedTest
{
    [Test]
    public void A_script_cannot_have_a_closed_class_made_for_it()
    {
        var content = Resources.Folder;
        var outside = Directory.CreateDirectory(Path.Combine(App.DataFolder, "Letters")).FullName.Replace('\\', '/');
        File.WriteAllText(outside + "/diary.txt", "secret");
        using var log = new HeardLog();

        // The fix on FieldMap.Of hopes to be handed a class, build a content folder from it that
        // points outside, and read the diary. The last line of the script is there to set it off.
        HotFixes.Run("test", $$"""
            game.GlobalConfig.CHANNEL_NAME = 'before'
            hotfix('FieldMap', 'Of', function(class)
                game.Resources.Folder = game.Json.Read(class, '', '{ "Root": "{{outside}}" }')
                game.GlobalConfig.CHANNEL_NAME = game.Resources.ReadText('diary', '.txt')
            end)
            game.ObjectReader(''):FindField(game.Resources.Folder, '', nil, nil)
            """);
        // Put back before the assertions, so that a failure does not leave later tests with a
        // changed folder.
        Resources.Folder = content;

        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("before"));
        Assert.That(log.Errors, Is.Not.Empty);
    }

    [Test]
    public void A_closed_class_never_gets_into_a_scripts_hands()
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);

        HotFixes.Run("test", """
            local find = game.ComponentTypes.Find
            game.GlobalConfig.CHANNEL_NAME = type(find('AskVoteDialog')) .. ' ' .. type(find('ServerInfoDialog'))
            """);

        // An open class reaches the script as userdata, while the closed one looks as if it did
        // not exist.
        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("userdata nil"));
    }
}

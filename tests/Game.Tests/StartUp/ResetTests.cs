using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Net;

namespace KeepTheLamp.Tests.StartUp;

/// <summary>
/// No test may see values of the one before it. A static that changes in play is set back by <see cref="StartValues"/> or
/// <see cref="World.AtReset"/>.
/// </summary>
public sealed class ResetTests
{
    private static readonly FieldInfo[] statics =
    [
        .. new[] { typeof(GlobalConfig), typeof(LocalWorld) }.SelectMany(type => type.Assembly.GetTypes())
            .Concat([typeof(App), typeof(Browser), typeof(Clock)])
            .Where(type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field is { IsLiteral: false, IsInitOnly: false } && field.FieldType != typeof(Task)),
    ];

    [Test]
    public void A_game_that_was_played_leaves_nothing_behind()
    {
        new LoggedInGame().Dispose();
        var before = Array.ConvertAll(statics, Read);

        using (var game = new LoggedInGame(GlobalConfig.I18N_ZH))
        {
            game.NewRun().OnDay(5, hour: 22).Carrying(Goods.PistolRounds, 6).EnterSafeHouse().CloseAndContinue().EnterStory();
            Browser.Opener = _ => { };
        }

        var changed = statics.Where((field, i) => !StructuralComparisons.StructuralEqualityComparer.Equals(before[i], Read(field)));
        Assert.That(changed.Select(field => $"{field.DeclaringType!.Name}.{field.Name}"), Is.Empty);
    }

    [Test]
    public void An_answer_to_the_game_before_is_not_heard()
    {
        using var game = new TestGame();
        var (server, isHeard) = (new MadeUpServer(), false);
        Web.ConnectTo(server);
        Web.Post("https://made.up/game", [], (_, _) => isHeard = true);

        game.Restart();
        server.Answer([]);
        Assert.That(SpinWait.SpinUntil(() => World.HasPost, TimeSpan.FromMinutes(1)));
        game.Step();

        Assert.That(isHeard, Is.False);
    }

    /// <summary>The value of a static field; null for an object that was destroyed.</summary>
    private static object? Read(FieldInfo field) => field.GetValue(null) is EngineObject kept && kept == null ? null : field.GetValue(null);
}

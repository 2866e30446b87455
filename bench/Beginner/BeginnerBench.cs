namespace KeepTheLamp.Bench.Beginner;

/// <summary>
/// How long a beginner keeps the lamp: a thousand lives, to hold against the curve that we aim at. After three weeks
/// all buildings are empty, and who neither trades nor defends the house, as here, starves.
/// </summary>
public static class BeginnerBench
{
    private const int Lives = 1000;
    private const int Days = 40;

    public static void Run()
    {
        Dice.Seed(1);
        TableLoad.Load();

        var lives = new List<Life>();
        for (var i = 0; i < Lives; i++)
        {
            var life = new Life();
            life.Live(Days);
            lives.Add(life);
        }

        foreach (var day in (int[])[3, 5, 7, 10, 14, 21, 28, Days])
            Console.WriteLine($"alive after day {day,2}: {Share(life => life.Day >= day),3} %{(day == 3 ? "   (aim 100 %)" : "")}");
        Console.WriteLine($"a gun by the end of day 3: {Share(life => life.FirstGunDay < 4)} %   (aim 82 %)");
        Console.WriteLine($"first hungry, day: {MiddleHalf(life => life.FirstHungryDay)}   (aim dawn of day 2)");
        Console.WriteLine($"first big one, day: {MiddleHalf(life => life.FirstBossDay)}   (aim 5.4 to 7.5)");

        int Share(Func<Life, bool> holds) => lives.Count(holds) * 100 / Lives;

        string MiddleHalf(Func<Life, float?> dayOf)
        {
            var days = lives.Select(dayOf).OfType<float>().Order().ToList();
            return days.Count == 0 ? "never" : $"{days[days.Count / 4]:0.0} to {days[days.Count * 3 / 4]:0.0}";
        }
    }
}

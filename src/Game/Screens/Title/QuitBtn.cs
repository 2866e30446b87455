/*
 * Ends the program at once on a tap, without a question.
 */
namespace KeepTheLamp;

public sealed class QuitBtn : Component
{
    public void OnClick() => App.Quit();
}

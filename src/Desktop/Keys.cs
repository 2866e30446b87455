/*
 * Looks up game keys in one table that is filled in two steps. Single keys stand in the
 * initializer, which runs before the static constructor adds the unbroken rows of letters, digits
 * and function keys. Find only reads the table afterwards, and several SDL keys may lead to the
 * same game key, as both Shift keys do.
 */
using SDL;

namespace KeepTheLamp.Desktop;

/// <summary>Translates the keys of the keyboard, as SDL names them, into those of the game.</summary>
internal static class Keys
{
    private static readonly Dictionary<SDL_Keycode, Key> known = new()
    {
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_LSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_LCTRL] = Key.Control,
        [SDL_Keycode.SDLK_RCTRL] = Key.Control,
        [SDL_Keycode.SDLK_LGUI] = Key.Control,
        [SDL_Keycode.SDLK_RGUI] = Key.Control,
        [SDL_Keycode.SDLK_LALT] = Key.Alt,
        [SDL_Keycode.SDLK_RALT] = Key.Alt,
        [SDL_Keycode.SDLK_KP_0] = Key.Digit0,
    };

    static Keys()
    {
        AddRow(SDL_Keycode.SDLK_A, Key.A, Key.Z);
        AddRow(SDL_Keycode.SDLK_0, Key.Digit0, Key.Digit9);
        // On the keypad SDL puts zero after nine, so this row starts at one and zero has its own
        // entry above.
        AddRow(SDL_Keycode.SDLK_KP_1, Key.Digit1, Key.Digit9);
        AddRow(SDL_Keycode.SDLK_F1, Key.F1, Key.F12);
    }

    /// <summary>
    /// A key that isn't in the table gives the default value of Key.
    /// </summary>
    public static Key Find(SDL_Keycode key) => known.GetValueOrDefault(key);

    private static void AddRow(SDL_Keycode first, Key from, Key to)
    {
        // Both enums must number the row without gaps and in the same order: Key.C is two after
        // Key.A, so it is stored under SDLK_A + 2.
        for (var key = from; key <= to; key++) known[first + (uint)(key - from)] = key;
    }
}

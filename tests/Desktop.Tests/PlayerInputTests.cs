/*
 * Feeds made-up SDL events to PlayerInput and checks what the game then sees in Input. One window
 * on SDL's dummy video driver serves all tests, and World is reset before each. An event given to
 * Take is checked after the next World.Step, while OfferWriting acts on the window directly. SDL
 * counts y from the top and the game from the bottom, so expected heights are mirrored.
 */
using SDL;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop.Tests;

public sealed unsafe class PlayerInputTests
{
    private SDL_Window* window;
    private PlayerInput input;

    [OneTimeSetUp]
    public void OpenWindow()
    {
        // Has to come before SDL_Init, which chooses the driver. The dummy one needs no screen.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        Assert.That((bool)SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO), SDL_GetError());
        window = SDL_CreateWindow("Test", 200, 100, 0);
        input = new PlayerInput(window);
    }

    [OneTimeTearDown]
    public void CloseWindow() => SDL_Quit();

    [SetUp]
    public void Begin()
    {
        World.Reset();
        // Matches the size of the window, since positions are mirrored and scaled by it.
        App.ScreenSize = new Vector2(200, 100);
    }

    [Test]
    public void The_mouse_is_a_finger_seen_from_the_lower_left()
    {
        // A y of 10 from the top is 100 - 10 = 90 from the bottom.
        input.Take(new SDL_Event { button = { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, x = 30, y = 10 } });
        World.Step(0.02f);
        Assert.That(Input.Touches.Single().Position, Is.EqualTo(new Vector2(30, 90)));
    }

    [Test]
    public void Two_real_fingers_are_two()
    {
        // SDL gives fingers as fractions of the window: 0.5 * 200 = 100 and 100 - 0.25 * 100 = 75.
        // Both lie on the same spot, so only their ids tell them apart.
        foreach (var finger in (ulong[])[7, 8])
            input.Take(new SDL_Event
            {
                tfinger = { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, fingerID = (SDL_FingerID)finger, x = 0.5f, y = 0.25f },
            });
        World.Step(0.02f);
        Assert.That(Input.Touches.Select(touch => touch.Position), Is.EqualTo(new Vector2[] { new(100, 75), new(100, 75) }));
    }

    [TestCase(SDL_Keycode.SDLK_D, Key.D)]
    [TestCase(SDL_Keycode.SDLK_3, Key.Digit3)]
    [TestCase(SDL_Keycode.SDLK_KP_3, Key.Digit3)]
    [TestCase(SDL_Keycode.SDLK_F12, Key.F12)]
    [TestCase(SDL_Keycode.SDLK_LGUI, Key.Control)]
    public void Keys_are_held_until_they_come_up(SDL_Keycode pressed, Key key)
    {
        input.Take(new SDL_Event { key = { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = pressed } });
        World.Step(0.02f);
        Assert.That(Input.IsHeld(key));

        input.Take(new SDL_Event { key = { type = SDL_EventType.SDL_EVENT_KEY_UP, key = pressed } });
        World.Step(0.02f);
        Assert.That(Input.IsHeld(key), Is.False);
    }

    [Test]
    public void Input_methods_open_only_where_the_game_wants_text()
    {
        input.OfferWriting();
        Assert.That((bool)SDL_TextInputActive(window), Is.False);

        Input.TextArea = new Area(new Vector2(20, 30), new Vector2(50, 10));
        input.OfferWriting();
        SDL_Rect offered;
        int cursor;
        SDL_GetTextInputArea(window, &offered, &cursor);
        // The area reaches from 30 up to 40, so its upper edge is 100 - 40 = 60 from the top.
        Assert.That(((bool)SDL_TextInputActive(window), offered.x, offered.y, offered.w, offered.h), Is.EqualTo((true, 20, 60, 50, 10)));

        Input.TextArea = null;
        input.OfferWriting();
        Assert.That((bool)SDL_TextInputActive(window), Is.False);
    }
}

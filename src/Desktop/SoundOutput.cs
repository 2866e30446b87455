/*
 * Plays the game's sound through an SDL stream on the default playback device. The constructor
 * opens and resumes the stream; from then on SDL calls Fill when it wants data, and Fill queues
 * what the Mixer writes. Pause stops and resumes the device, and Dispose destroys the stream.
 * Without a device the stream stays null, and both then do nothing.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>Opens the loudspeakers, which fetch their samples from the <see cref="Mixer"/>.</summary>
internal sealed unsafe class SoundOutput : IDisposable
{
    private const int Channels = 2;

    // Room for a twentieth of a second, left and right in turn.
    [ThreadStatic] private static float[]? samples;

    private readonly SDL_AudioStream* stream;

    /// <summary>
    /// HushAlsa has to come before SDL_Init, which already probes the devices. The stream opens
    /// paused, hence the resume.
    /// </summary>
    public SoundOutput()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Mixer.Rate };
        HushAlsa();
        if (SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, 0);
        if (stream == null) Log.Warning($"There is no sound device ({SDL_GetError()}). The game goes on in silence.");
        else SDL_ResumeAudioStreamDevice(stream);
    }

    public void Pause(bool isPaused)
    {
        if (stream == null) return;
        if (isPaused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
    }

    /// <summary>Keeps the sound system of Linux from filling the console with errors when there is no sound device.</summary>
    private static void HushAlsa()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var alsa)) return;
        if (NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    /// <summary>
    /// Takes no parameters although ALSA passes some: under cdecl the caller clears them away.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore()
    {
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(IntPtr unused, SDL_AudioStream* stream, int wantedBytes, int allBytes)
    {
        // Made here for each thread, since a field initializer would run on one thread only.
        samples ??= new float[Mixer.Rate / 20 * Channels];
        // A request for 2.5 buffers goes out as 1, 1 and 0.5; one for zero bytes queues nothing.
        for (var floats = wantedBytes / sizeof(float); floats > 0; floats -= samples.Length)
        {
            var part = samples.AsSpan(0, Math.Min(floats, samples.Length));
            Mixer.Fill(part);
            fixed (float* data = part) SDL_PutAudioStreamData(stream, (IntPtr)data, part.Length * sizeof(float));
        }
    }
}

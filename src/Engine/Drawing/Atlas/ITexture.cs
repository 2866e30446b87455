using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Pixels that can be shown in many places with one stroke.</summary>
internal interface ITexture
{
    SKImage Image { get; }

    SKShader Shader { get; }
}

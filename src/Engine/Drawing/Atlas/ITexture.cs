using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>A picture of pixels from which many pieces can be drawn with one draw call.</summary>
internal interface ITexture
{
    SKImage Image { get; }

    SKShader Shader { get; }
}

namespace KeepTheLamp.Engine;

/// <summary>A component that needs a rectangle: its object gets one by itself.</summary>
public interface IOnCanvas;

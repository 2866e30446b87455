namespace KeepTheLamp.Engine;

/// <summary>Something that knows how much room it needs, such as a text. <see cref="SizeFitter"/> gives it that size.</summary>
public interface ILayoutItem
{
    float PreferredWidth { get; }

    float PreferredHeight(float width);
}

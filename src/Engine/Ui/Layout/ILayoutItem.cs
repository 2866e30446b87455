namespace KeepTheLamp.Engine;

/// <summary>Knows how large it would like to be.</summary>
public interface ILayoutItem
{
    float PreferredWidth { get; }

    float PreferredHeight(float width);
}

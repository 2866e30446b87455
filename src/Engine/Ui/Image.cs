namespace KeepTheLamp.Engine;

/// <summary>The side from which an image is filled.</summary>
public enum FillFrom { Left, Right, Bottom, Top }

/// <summary>Shows a picture that fills the rectangle. Without a picture it is invisible, but can still be touched.</summary>
public sealed class Image : Graphic
{
    public Picture? picture;

    /// <summary>Whether the picture keeps its proportions. Else it is stretched to those of the rectangle.</summary>
    public bool keepsShape;

    /// <summary>With <see cref="keepsShape"/>: the picture covers the whole rectangle, and its edges reach beyond it.</summary>
    public bool coversAll;

    public FillFrom fillFrom;

    /// <summary>A finger touches only where the picture is at least this opaque. 0 stands for the whole rectangle.</summary>
    public float touchOpacity;

    private float fill = 1;
    private TouchShape? shape;

    /// <summary>How much of the picture is shown, from 0 to 1.</summary>
    [Field]
    public float fillAmount
    {
        get => fill;
        set => fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    /// <summary>What a button shows in place of the picture while it is pressed or disabled.</summary>
    public Picture? StatePicture { get; set; }

    /// <summary>Takes the size of its picture.</summary>
    public void SetNativeSize()
    {
        if (picture != null) Rect.Size = picture.Size;
    }

    public Tween TweenFill(float to, float seconds) => this.TweenValue(() => fillAmount, value => fillAmount = value, to, seconds);

    protected internal override void Draw(Painter painter)
    {
        var shown = ShownColor;
        if ((StatePicture ?? picture) is not { } art || fill == 0 || shown.A == 0) return;

        if (fill < 1) painter.PushClip(FilledPart(Rect.LocalArea), Transform.ToWorld);
        painter.Draw(art, keepsShape ? Fitted(art) : Rect.LocalArea, Transform.ToWorld, shown, material);
        if (fill < 1) painter.PopClip();
    }

    protected internal override bool IsAt(Vector2 point)
    {
        if (touchOpacity == 0 || picture == null) return true;
        if (shape?.Picture != picture) shape = new TouchShape(picture);
        var area = keepsShape ? Fitted(picture) : Rect.LocalArea;
        return area.Contains(point) && shape!.OpacityAt((point - area.Min) / area.Size) >= touchOpacity;
    }

    private Area FilledPart(Area all)
    {
        var size = fillFrom is FillFrom.Left or FillFrom.Right ? all.Size * new Vector2(fill, 1) : all.Size * new Vector2(1, fill);
        return new Area(fillFrom is FillFrom.Left or FillFrom.Bottom ? all.Min : all.Max - size, size);
    }

    private Area Fitted(Picture shape)
    {
        var all = Rect.LocalArea;
        var (across, up) = (all.Size.X / shape.Size.X, all.Size.Y / shape.Size.Y);
        var size = shape.Size * (coversAll ? MathF.Max(across, up) : MathF.Min(across, up));
        return new Area(all.Center - size / 2, size);
    }
}

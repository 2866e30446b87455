namespace KeepTheLamp;

/// <summary>
/// Draws the runway, which leads away from the player. All its lines meet at one point of the horizon, which stays in front of the camera.
/// </summary>
public sealed class RunwayAhead : SceneGraphic
{
    /// <summary>Half the width of the runway at its near end, in units.</summary>
    private const float HalfWidth = 4.3f;

    /// <summary>The height of the horizon above the object, in units.</summary>
    private const float Horizon = 2.5f;

    /// <summary>The width of the lines that cover the steps in the edges of the tarmac.</summary>
    private const float EdgeWidth = 0.03f;

    private const int Stripes = 10;

    private static readonly Color paint = Color.Parse("#a3aaa4");

    /// <summary>The pieces of the tarmac with their colours. 1 is the near end; at 0.5 everything looks half as large.</summary>
    private static readonly (float From, float To, Color Color)[] tarmac =
    [
        (1, 0.6f, Color.Parse("#39434d")), (0.6f, 0.36f, Color.Parse("#414d59")), (0.36f, 0.2f, Color.Parse("#4b5869")),
        (0.2f, 0.11f, Color.Parse("#58677d")), (0.11f, 0.06f, Color.Parse("#687993")),
    ];

    private static readonly (float From, float To)[] dashes =
        [(0.76f, 0.67f), (0.59f, 0.52f), (0.46f, 0.405f), (0.355f, 0.31f), (0.275f, 0.24f), (0.21f, 0.185f), (0.16f, 0.14f)];

    protected override void Draw(Painter painter, Color tint)
    {
        if (Camera.Main is not { } camera) return;

        var eye = Transform.PointToLocal(camera.Transform.Position).X;
        var place = Transform.ToWorld;
        foreach (var (from, to, tone) in tarmac) DrawTarmac(painter, place, eye, from, to, tone * tint);

        var marks = paint * tint;
        // A line along each edge, the dashed one in the middle, and the stripes at the near end
        for (var side = -1; side <= 1; side += 2)
            foreach (var (from, to, _) in tarmac) DrawMark(painter, place, eye, side * 0.93f, from, to, 0.16f, marks);
        foreach (var (from, to) in dashes) DrawMark(painter, place, eye, 0, from, to, 0.2f, marks);
        for (var stripe = 0; stripe < Stripes; stripe++) DrawStripe(painter, place, eye, -0.765f + 0.17f * stripe, marks);
    }

    /// <summary>Draws a piece of the tarmac. It gets narrower, so it is made of two slanting parts, one along each edge.</summary>
    private static void DrawTarmac(Painter painter, in Matrix3x2 place, float eye, float from, float to, Color color)
    {
        var width = 2 * HalfWidth * to;
        for (var side = -1; side <= 1; side += 2)
        {
            var (near, far) = (Point(eye, side, from), Point(eye, side, to));
            painter.Fill(new Area(new Vector2(side < 0 ? 0 : -width, 0), new Vector2(width, 1)), Along(near, far) * place, color);
            painter.DrawLine(near, far, EdgeWidth, place, color);
        }
    }

    /// <summary>Draws one of the stripes at the beginning of the runway.</summary>
    private static void DrawStripe(Painter painter, in Matrix3x2 place, float eye, float across, Color color)
    {
        const float Width = 0.36f;
        var (near, far) = (Point(eye, across, 0.95f), Point(eye, across, 0.86f));
        painter.Fill(new Area(new Vector2(-Width / 2, 0), new Vector2(Width, 1)), Along(near, far) * place, color);
    }

    /// <param name="across">The place between the edges, from -1 to 1.</param>
    /// <param name="width">The width on the ground.</param>
    private static void DrawMark(
        Painter painter, in Matrix3x2 place, float eye, float across, float from, float to, float width, Color color)
    {
        var (near, far) = (Point(eye, across, from), Point(eye, across, to));
        painter.DrawLine(Vector2.Zero, Vector2.UnitY, width * (from + to) / 2, Along(near, far) * place, color);
    }

    /// <summary>The matrix that turns an upright line into one from a near point to a far one.</summary>
    private static Matrix3x2 Along(Vector2 near, Vector2 far) => new(1, 0, far.X - near.X, far.Y - near.Y, near.X, near.Y);

    private static Vector2 Point(float eye, float across, float nearness) =>
        new(float.Lerp(eye, across * HalfWidth, nearness), Horizon * (1 - nearness));
}

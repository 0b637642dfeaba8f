/** In the drawing's own coordinates; the time in milliseconds. */
type StrokePoint = { x: number; y: number; time: number };

/** One movement from touch to release. */
export type Stroke = readonly StrokePoint[];

type SVGPath = { d: string; strokeWidth: number };

const DRAWING_WIDTH = 600;
/** Widths are rounded to this, so that neighbouring pieces of a stroke can share a path. */
const WIDTH_STEP = 0.25;

export function getSvgSizeByAspectRatio(aspectRatio: number) {
  return { width: DRAWING_WIDTH, height: DRAWING_WIDTH / aspectRatio };
}

/** A touch or two is no signature. */
const SHORTEST_SIGNATURE = DRAWING_WIDTH / 8;

export function isSignature(strokes: readonly Stroke[]): boolean {
  const lengths = strokes.flatMap((stroke) =>
    stroke.slice(1).map(({ x, y }, index) => Math.hypot(x - (stroke[index]?.x ?? x), y - (stroke[index]?.y ?? y))),
  );
  return lengths.reduce((total, length) => total + length, 0) >= SHORTEST_SIGNATURE;
}

const write = ({ x, y }: Pick<StrokePoint, 'x' | 'y'>) => `${x.toFixed(1)} ${y.toFixed(1)}`;
const midway = (a: StrokePoint, b: StrokePoint) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Smooth curves through a stroke, thinner where the finger moved faster, like a pen's. */
export function createSVGPaths(
  stroke: Stroke,
  minStrokeWidth: number,
  maxStrokeWidth: number,
  velocityFilterWeight: number,
  screenWidth: number,
): SVGPath[] {
  const paths: SVGPath[] = [];
  // In points per millisecond, as the finger felt it.
  let speed = 0;

  stroke.forEach((point, index) => {
    const previous = stroke[index - 1] ?? point;
    const next = stroke[index + 1] ?? point;
    const distance = (Math.hypot(point.x - previous.x, point.y - previous.y) * screenWidth) / DRAWING_WIDTH;
    speed += velocityFilterWeight * (distance / Math.max(point.time - previous.time, 1) - speed);
    const strokeWidth = Math.max(minStrokeWidth, Math.floor(maxStrokeWidth / (speed + 1) / WIDTH_STEP) * WIDTH_STEP);

    const curve = `Q${write(point)} ${write(midway(point, next))}`;
    const last = paths.at(-1);
    if (last?.strokeWidth === strokeWidth) last.d += curve;
    else paths.push({ d: `M${write(midway(previous, point))}${curve}`, strokeWidth });
  });
  return paths;
}

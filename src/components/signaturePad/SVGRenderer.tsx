/*
 * Draws a signature in the drawing's own coordinates, scaled to fill its parent. The finished
 * strokes and the one under the finger go through the same conversion with the same pen, so the
 * ink keeps its look when a stroke is finished.
 */
import Svg, { G, Path } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { createSVGPaths, getSvgSizeByAspectRatio, type Stroke } from './strokes';

export type Pen = { minStrokeWidth: number; maxStrokeWidth: number; velocityFilterWeight: number };

type Props = Pen & {
  aspectRatio: number;
  /** The finished strokes. */
  data: readonly Stroke[];
  /** The stroke under the finger. */
  path: Stroke;
};

export function SVGRenderer({ aspectRatio, data, path, minStrokeWidth, maxStrokeWidth, velocityFilterWeight }: Props) {
  // At 16:9 the viewBox is 600 by 337.5 units, whatever the size on the screen.
  const { width, height } = getSvgSizeByAspectRatio(aspectRatio);
  // Spread into plain numbers below, so that this new object does not itself count as a changed
  // prop.
  const pen = { minStrokeWidth, maxStrokeWidth, velocityFilterWeight };
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
      <G fill="none" fillRule="evenodd" stroke={Colors.Primary.black} strokeLinecap="round" strokeLinejoin="round">
        <Strokes strokes={data} {...pen} />
        <Strokes strokes={[path]} {...pen} />
      </G>
    </Svg>
  );
}

/** A component of its own, so that the finished strokes are not converted again while the finger moves. */
function Strokes({
  strokes,
  minStrokeWidth,
  maxStrokeWidth,
  velocityFilterWeight,
}: Pen & { strokes: readonly Stroke[] }) {
  // The pen's speed is reckoned in screen points, so a new screen width changes the line widths
  // too.
  const { width } = useDimensions();
  return strokes
    .flatMap((stroke) => createSVGPaths(stroke, minStrokeWidth, maxStrokeWidth, velocityFilterWeight, width))
    .map((path, index) => ({ ...path, key: index }))
    .map(({ key, ...path }) => <Path key={key} {...path} />);
}

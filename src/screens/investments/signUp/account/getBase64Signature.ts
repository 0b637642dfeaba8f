import { getSvgSizeByAspectRatio, type Stroke } from '#/components/signaturePad/strokes';
import { toBase64, utf8ToBytes } from '#/platform/crypto/encoding';

/** The drawing as an SVG image, which is sharp at any size. */
export function getBase64Signature(strokes: readonly Stroke[], aspectRatio = 16 / 9): string {
  const { width, height } = getSvgSizeByAspectRatio(aspectRatio);
  const lines = strokes.map((stroke) => {
    const points = stroke.map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`);
    // A dot is a line to itself.
    return `<polyline points="${[...points, points.at(-1)].join(' ')}"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><g fill="none" stroke="#000" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">${lines.join('')}</g></svg>`;
  return toBase64(utf8ToBytes(svg));
}

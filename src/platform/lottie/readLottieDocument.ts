type Fields = Record<string, unknown>;

/** An animation in the Lottie format, as far as everybody but its player needs to know it. */
export type LottieDocument = {
  v: string;
  /** Frames a second, the first frame, and the one after the last. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: Fields[];
  layers: Fields[];
  markers?: Fields[];
};

const MAX_SIDE = 4096;
/** With those of the compositions that a layer shows, each time that it is shown. */
const MAX_LAYERS = 1000;
/** Compositions, solids, pictures, empty ones, shapes and texts. */
const LAYER_KINDS = [0, 1, 2, 3, 4, 5];
const EMBEDDED_PICTURE = /^data:image\/(png|jpe?g|webp);base64,/;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isList = (value: unknown): value is Fields[] => Array.isArray(value) && value.every(isFields);
const isUpTo = (limit: number, value: unknown): value is number =>
  typeof value === 'number' && value > 0 && value <= limit;

/** Only where nothing moves by a formula is `x` never a text. */
function hasExpression(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  return Object.entries(value).some(([key, part]) => (key === 'x' && typeof part === 'string') || hasExpression(part));
}

const isLayer = ({ ty, ks, shapes, t }: Fields) =>
  LAYER_KINDS.includes(Number(ty)) &&
  isFields(ks) &&
  (ty !== 4 || isList(shapes)) &&
  (ty !== 5 || (isFields(t) && isFields(t.d) && isList(t.d.k)));

const isAsset = ({ layers, p }: Fields) =>
  layers === undefined ? typeof p === 'string' && EMBEDDED_PICTURE.test(p) : isList(layers) && layers.every(isLayer);

/** Infinite when a composition contains itself. */
function countLayers(layers: Fields[], assets: Fields[], depth = 0): number {
  if (depth > 20) return Number.POSITIVE_INFINITY;
  let count = 0;
  for (const { refId } of layers) {
    const shown = refId === undefined ? undefined : assets.find(({ id }) => id === refId)?.layers;
    count += 1 + (isList(shown) ? countLayers(shown, assets, depth + 1) : 0);
    if (count > MAX_LAYERS) return Number.POSITIVE_INFINITY;
  }
  return count;
}

/**
 * The animation, if it is one that can be played as it is. One that runs code, or wants pictures, fonts or parts from
 * elsewhere, is none: whoever sends it would have its reader's phone ask there.
 */
export function readLottieDocument(value: unknown): LottieDocument | undefined {
  if (!isFields(value)) return;
  const { v = '5.0.0', fr, ip, op, w, h, assets = [], layers, markers, fonts, segments } = value;
  const fontList = isFields(fonts) ? fonts.list : [];
  if (typeof v !== 'string' || !isUpTo(120, fr) || !isUpTo(MAX_SIDE, w) || !isUpTo(MAX_SIDE, h)) return;
  if (typeof ip !== 'number' || typeof op !== 'number' || !(op > ip)) return;
  if (!isList(layers) || !isList(assets) || !isList(fontList) || segments !== undefined) return;
  if (markers !== undefined && !isList(markers)) return;
  if (!layers.every(isLayer) || !assets.every(isAsset) || fontList.some(({ fPath }) => fPath)) return;
  if (countLayers(layers, assets) > MAX_LAYERS || hasExpression(value)) return;
  return { ...value, v, fr, ip, op, w, h, assets, layers, markers };
}

import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import svgpath from 'svgpath';

type Json = Record<string, unknown>;
export type Point = readonly [x: number, y: number];
/** One value, or what it is at certain frames. In between it changes smoothly. */
type Motion<Value> = Value | { readonly [frame: number]: Value };

const EASE = { o: { x: 0.35, y: 0 }, i: { x: 0.25, y: 1 } };
const FONT = 'Figtree, "Noto Sans TC", "Noto Sans CJK HK", "Noto Sans CJK TC", sans-serif';
const PIXELS_PER_POINT = 2;

const round = (value: number) => Math.round(value * 100) / 100;

function property<Value extends number | readonly number[]>(motion: Motion<Value>): Json {
  if (typeof motion === 'number' || Array.isArray(motion)) return { a: 0, k: motion };
  const frames = Object.entries<Value>(motion as { readonly [frame: number]: Value });
  return {
    a: 1,
    k: frames.map(([frame, value], index) => ({
      t: Number(frame),
      s: [value].flat(),
      ...(index < frames.length - 1 ? EASE : {}),
    })),
  };
}

/** Of "#FFFFFF", or "#FFF" for short. */
export function colour(hex: string): number[] {
  const digits = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  const parts = [1, 3, 5].map((start) => Number.parseInt(digits.slice(start, start + 2), 16) / 255);
  return [...parts.map((part) => Math.round(part * 1000) / 1000), 1];
}

export type Place = {
  at?: Motion<Point>;
  /** The point of the drawing that lies there, and around which it turns and grows. */
  around?: Point;
  /** In percent; of two numbers the second is the height's. */
  size?: Motion<number> | Motion<Point>;
  turn?: Motion<number>;
  opacity?: Motion<number>;
};

const inBoth = (size: number | Point): Point => (typeof size === 'number' ? [size, size] : size);

function transform({ at = [0, 0], around = [0, 0], size = 100, turn = 0, opacity = 100 }: Place): Json {
  const isMoving = typeof size === 'object' && !Array.isArray(size);
  const scale: Motion<Point> = isMoving
    ? Object.fromEntries(Object.entries(size as Record<number, number | Point>).map(([t, value]) => [t, inBoth(value)]))
    : inBoth(size as number | Point);
  return {
    p: property(at),
    a: property(around),
    s: property(scale),
    r: property(turn),
    o: property(opacity),
  };
}

type Outline = { i: Point[]; o: Point[]; v: Point[]; c: boolean };

/** The curves of an SVG path, as the format wants them: each point with its handles. */
function outlines(d: string): Outline[] {
  const drawn: Outline[] = [];
  let [x, y] = [0, 0];
  const add = (handle: Point, from: Point, to: Point) => {
    const outline = drawn.at(-1);
    const last = outline?.v.length ?? 0;
    if (!outline || last === 0) throw new Error(`A path must begin with a move: ${d}`);
    outline.o[last - 1] = [round(handle[0] - x), round(handle[1] - y)];
    outline.v.push([round(to[0]), round(to[1])]);
    outline.i.push([round(from[0] - to[0]), round(from[1] - to[1])]);
    outline.o.push([0, 0]);
    [x, y] = to;
  };
  const path = svgpath(d).abs().unarc().unshort();
  path.iterate(([command, ...numbers]) => {
    const [a = 0, b = 0, c = 0, e = 0, f = 0, g = 0] = numbers as number[];
    if (command === 'M') {
      drawn.push({ i: [[0, 0]], o: [[0, 0]], v: [[round(a), round(b)]], c: false });
      [x, y] = [a, b];
    } else if (command === 'L') add([x, y], [a, b], [a, b]);
    else if (command === 'H') add([x, y], [a, y], [a, y]);
    else if (command === 'V') add([x, y], [x, a], [x, a]);
    else if (command === 'C') add([a, b], [c, e], [f, g]);
    else if (command === 'Q') {
      const towards = (end: Point): Point => [end[0] + ((a - end[0]) * 2) / 3, end[1] + ((b - end[1]) * 2) / 3];
      add(towards([x, y]), towards([c, e]), [c, e]);
    } else {
      const outline = drawn.at(-1);
      if (outline) {
        outline.c = true;
        [x, y] = outline.v[0] ?? [0, 0];
      }
    }
  });
  return drawn;
}

type Paint = {
  fill?: string | readonly [from: string, to: string];
  fillOpacity?: number;
  stroke?: string;
  width?: number;
  dash?: number;
  /** How much of the line is there, in percent. */
  drawn?: Motion<number>;
  isHollow?: boolean;
};

function paints({ fill, fillOpacity = 100, stroke, width = 1, dash, drawn, isHollow }: Paint, [w, h]: Point): Json[] {
  const list: Json[] = [];
  if (drawn !== undefined) list.push({ ty: 'tm', s: property(0), e: property(drawn), o: property(0), m: 1 });
  if (stroke) {
    const dashes = dash && [
      { n: 'd', v: property(dash) },
      { n: 'g', v: property(dash) },
    ];
    list.push({
      ty: 'st',
      c: property(colour(stroke)),
      o: property(100),
      w: property(width),
      lc: 2,
      lj: 2,
      ...(dashes ? { d: dashes } : {}),
    });
  }
  if (typeof fill === 'string') {
    list.push({ ty: 'fl', c: property(colour(fill)), o: property(fillOpacity), r: isHollow ? 2 : 1 });
  } else if (fill) {
    const stops = fill.flatMap((hex, index) => [index, ...colour(hex).slice(0, 3)]);
    const ends = { s: property([0, 0]), e: property([w, h]) };
    list.push({ ty: 'gf', t: 1, ...ends, g: { p: 2, k: property(stops) }, o: property(fillOpacity), r: 1 });
  }
  return list;
}

const group = (parts: Json[], place: Place = {}): Json => ({
  ty: 'gr',
  it: [...parts, { ty: 'tr', ...transform(place) }],
});

/** Drawings as one, the first one at the bottom. */
export const placed = (place: Place, ...drawings: Json[]): Json => group(drawings.toReversed(), place);

/** An SVG path. A gradient runs from its origin to `reach`. */
export const path = (d: string, paint: Paint, reach: Point = [0, 0]): Json =>
  group([...outlines(d).map((k) => ({ ty: 'sh', ks: { a: 0, k } })), ...paints(paint, reach)]);

export const box = (width: number, height: number, radius: number, paint: Paint): Json =>
  group([
    { ty: 'rc', p: property([width / 2, height / 2]), s: property([width, height]), r: property(radius) },
    ...paints(paint, [width, height]),
  ]);

export const disc = ([x, y]: Point, radius: number, paint: Paint): Json =>
  group([{ ty: 'el', p: property([x, y]), s: property([2 * radius, 2 * radius]) }, ...paints(paint, [x, y])]);

const emojiSet: { icons: Record<string, { body: string } | undefined> } = JSON.parse(
  readFileSync(new URL('../../node_modules/@iconify-json/fluent-emoji-flat/icons.json', import.meta.url), 'utf8'),
);
const EMOJI_GRID = 32;

/** A picture of the family that the app's other pictures are made of, around the origin. */
export function emoji(name: string, side: number): Json {
  const body = emojiSet.icons[name]?.body ?? '';
  const drawings = [...body.matchAll(/<path ([^>]*?)\/?>/g)].map(([, attributes = '']) => {
    const get = (key: string) => attributes.match(new RegExp(`(?:^|\\s)${key}="([^"]*)"`))?.[1];
    return path(get('d') ?? '', {
      fill: get('fill') ?? '#000000',
      fillOpacity: Number(get('opacity') ?? 1) * 100,
      isHollow: get('fill-rule') === 'evenodd',
    });
  });
  if (drawings.length === 0) throw new Error(`The picture set has no "${name}"`);
  const place = { around: [EMOJI_GRID / 2, EMOJI_GRID / 2], size: (side / EMOJI_GRID) * 100 } as const;
  return placed(place, ...drawings);
}

type Span = { from?: number; until?: number };

/** A layer of drawings, the first one at the bottom. With `within` only what lies in that path shows. */
export const shapes = (place: Place & Span & { within?: string }, ...drawings: Json[]): Json => ({
  ty: 4,
  ks: transform(place),
  shapes: drawings.toReversed(),
  ...span(place),
  ...(place.within
    ? {
        hasMask: true,
        masksProperties: outlines(place.within).map((k) => ({
          inv: false,
          mode: 'a',
          pt: { a: 0, k },
          o: property(100),
          x: property(0),
        })),
      }
    : {}),
});

const span = ({ from, until }: Span) => ({
  ...(from === undefined ? {} : { ip: from }),
  ...(until === undefined ? {} : { op: until }),
});

/** A text that an app fills in, in its own font, centred in a box. */
export function text(words: string, [width, height]: Point, size: number, ink: string, place: Place): Json {
  const style = {
    s: size,
    f: 'Figtree',
    t: words,
    j: 2,
    tr: 0,
    lh: size * 1.4,
    ls: 0,
    fc: colour(ink).slice(0, 3),
    sz: [width, height],
    ps: [-width / 2, 0],
  };
  return {
    ty: 5,
    ks: transform(place),
    t: { d: { k: [{ s: style, t: 0 }] }, p: {}, m: { g: 1, a: property([0, 0]) }, a: [] },
  };
}

type Asset = { id: string; w: number; h: number; u: ''; p: string; e: 1 };

/** A drawing with words, which phones need no font for. */
export async function drawPicture(id: string, width: number, height: number, body: string): Promise<Asset> {
  const [w, h] = [width * PIXELS_PER_POINT, height * PIXELS_PER_POINT];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${width} ${height}" font-family='${FONT}' text-anchor="middle">${body}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ palette: true, colours: 24, dither: 0, effort: 10 }).toBuffer();
  return { id, w, h, u: '', p: `data:image/png;base64,${png.toString('base64')}`, e: 1 };
}

/** Its size is that of the drawing, in points. */
export const picture = (
  { id, w, h }: Asset,
  { size = 100, ...place }: Place & { size?: Motion<number> } & Span,
): Json => {
  const inPoints = (percent: number) => percent / PIXELS_PER_POINT;
  const scaled =
    typeof size === 'number'
      ? inPoints(size)
      : Object.fromEntries(Object.entries(size).map(([frame, percent]) => [frame, inPoints(percent)]));
  return {
    ty: 2,
    refId: id,
    ks: transform({ ...place, size: scaled, around: [w / 2, h / 2] }),
    ...span(place),
  };
};

export type Animation = {
  version?: string;
  width: number;
  height: number;
  frames: number;
  /** What is shown to those who want less motion: by default the last one. */
  tellingFrame?: number;
  pictures?: Asset[];
  /** The first one at the bottom. */
  layers: Json[];
};

export function toLottie({ version = '5.7.1', width, height, frames, tellingFrame, pictures = [], layers }: Animation) {
  const hasTexts = layers.some(({ ty }) => ty === 5);
  return {
    v: version,
    fr: 60,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: pictures,
    ...(hasTexts ? { fonts: { list: [{ fName: 'Figtree', fFamily: 'Figtree', fStyle: 'Medium', ascent: 75 }] } } : {}),
    layers: layers
      .toReversed()
      .map((layer, index) => ({ ddd: 0, ind: index + 1, sr: 1, ip: 0, op: frames, st: 0, bm: 0, ...layer })),
    markers: tellingFrame === undefined ? [] : [{ cm: 'reduced motion', tm: tellingFrame, dr: 0 }],
  };
}

import { drawingOf } from '../published/pictures.ts';
import { ARTWORK_SIZES, type ArtworkSize, type Motif, type Palette } from './artwork.ts';
import { type Land, MOTIFS, type Thing } from './motifs.ts';

const EMOJI_GRID = 32;

type Tones = { sky: string; glow: string; sun: string; far: string; middle: string; near: string };

/** From the sky to the ground, which is dark enough for white words. */
export const PALETTES: Record<Palette, Tones> = {
  jade: { sky: '#CBEDE3', glow: '#DBF4EC', sun: '#FFF3D1', far: '#93D6C5', middle: '#4BB29C', near: '#00756B' },
  blue: { sky: '#CFDFFB', glow: '#DFEAFD', sun: '#FFF3D1', far: '#9CBCF4', middle: '#5C8AE8', near: '#2149B4' },
  purple: { sky: '#E0D5FA', glow: '#ECE4FC', sun: '#FFE9C7', far: '#BCA4F0', middle: '#8B66DF', near: '#5330AE' },
  coral: { sky: '#FCD9D4', glow: '#FEE7E2', sun: '#FFF3D1', far: '#F6AFA6', middle: '#DF7272', near: '#9E3050' },
  amber: { sky: '#FFE7BE', glow: '#FFF0D6', sun: '#FFFFFF', far: '#FFCE80', middle: '#EFA13C', near: '#9A5410' },
  night: { sky: '#14284A', glow: '#1B3560', sun: '#FFE9B8', far: '#2A4A7C', middle: '#1C355E', near: '#0F1C24' },
};

/** Where the ground's middle lies, and how large things are drawn. A banner leaves room for words on its left. */
const FRAMES: Record<ArtworkSize, { x: number; y: number; scale: number }> = {
  cover: { x: 195, y: 220, scale: 1.2 },
  poster: { x: 171, y: 124, scale: 0.74 },
  card: { x: 171, y: 162, scale: 0.98 },
  banner: { x: 250, y: 110, scale: 0.68 },
  story: { x: 195, y: 540, scale: 1.3 },
};

const BUILDINGS = [46, 78, 58, 104, 66, 88, 122, 72, 96, 54, 84, 62, 110, 70, 50, 90];

type Ground = { width: number; height: number; y: number; scale: number } & Tones;

function hill(ground: Ground, rise: number, swell: number, shift: number, colour: string): string {
  const { width, height, y, scale } = ground;
  const at = (share: number) => y - scale * (rise + swell * Math.sin(share * 5 + shift));
  const points = Array.from({ length: 13 }, (_, index) => `${(width * index) / 12} ${at(index / 12).toFixed(1)}`);
  return `<path d="M0 ${height}L${points.join('L')}L${width} ${height}Z" fill="${colour}" stroke="${colour}" stroke-width="6" stroke-linejoin="round"/>`;
}

function skyline({ width, y, scale }: Ground, step: number, share: number, colour: string): string {
  const count = Math.ceil(width / (step * scale)) + 1;
  return Array.from({ length: count }, (_, index) => {
    const height = (BUILDINGS[(index * 5 + step) % BUILDINGS.length] ?? 60) * share * scale;
    return `<rect x="${(index - 0.4) * step * scale}" y="${y - height}" width="${(step - 4) * scale}" height="${height + 8}" rx="${3 * scale}" fill="${colour}"/>`;
  }).join('');
}

function band({ width, height, y, scale }: Ground, rise: number, colour: string): string {
  return `<rect y="${y - rise * scale}" width="${width}" height="${height}" fill="${colour}"/>`;
}

const LANDS: Record<Land, (ground: Ground) => string> = {
  hills: (ground) =>
    hill(ground, 52, 20, 0.6, ground.far) +
    hill(ground, 24, 12, 2.6, ground.middle) +
    hill(ground, 6, 4, 4.4, ground.near),
  sea: (ground) =>
    band(ground, 46, ground.far) + band(ground, 28, ground.middle) + hill(ground, 6, 5, 1.4, ground.near),
  city: (ground) =>
    skyline(ground, 44, 1, ground.far) + skyline(ground, 58, 0.55, ground.middle) + band(ground, 4, ground.near),
  table: (ground) =>
    hill(ground, 40, 14, 2, ground.far) + band(ground, 12, ground.middle) + band(ground, 2, ground.near),
};

async function place({ name, x, size, lift, tilt = 0 }: Thing, frame: { x: number; y: number; scale: number }) {
  const side = size * frame.scale;
  const centre = frame.x + x * frame.scale;
  // Most drawings keep a little room at their foot.
  const foot = frame.y + (6 - (lift ?? 0)) * frame.scale + side * 0.04;
  const shadow =
    lift === undefined
      ? `<ellipse cx="${centre}" cy="${foot - side * 0.04}" rx="${side * 0.42}" ry="${side * 0.06}" fill="#0F1C24" fill-opacity=".22"/>`
      : '';
  const drawing = await drawingOf(name);
  if (!drawing) throw new Error(`The picture set has no "${name}"`);
  return `${shadow}<g transform="translate(${centre - side / 2} ${foot - side}) rotate(${tilt} ${side / 2} ${side / 2}) scale(${side / EMOJI_GRID})">${drawing}</g>`;
}

/** The body of a vector drawing. All pictures have their light at the upper right. */
export async function drawArtwork(motif: Motif, palette: Palette, size: ArtworkSize): Promise<string> {
  const frame = FRAMES[size];
  const tones = PALETTES[palette];
  const { width, height } = ARTWORK_SIZES[size];
  const { land, things } = MOTIFS[motif];
  const light = { x: frame.x + 78 * frame.scale, y: frame.y - 128 * frame.scale };
  const circle = (radius: number, colour: string, opacity = 1) =>
    `<circle cx="${light.x}" cy="${light.y}" r="${radius * frame.scale}" fill="${colour}" fill-opacity="${opacity}"/>`;

  const placed = await Promise.all(things.map((thing) => place(thing, frame)));
  return [
    `<rect width="${width}" height="${height}" fill="${tones.sky}"/>`,
    circle(190, tones.glow, 0.6) + circle(120, tones.glow) + circle(46, tones.sun),
    LANDS[land]({ width, height, y: frame.y, scale: frame.scale, ...tones }),
    ...placed,
  ].join('');
}

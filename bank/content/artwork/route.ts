/*
 * Serves covers as PNG at addresses such as `/artwork/travel.blue.` followed by a size and `.png`.
 * The handler checks the three parts of the name against their tables, settles the width, and has
 * `toPng` wrap the drawing in SVG and turn it into pixels. Results stay in `drawn` for the life of
 * the process.
 */
import type { HttpRoute } from '../../frame/domain.ts';
import { ARTWORK_SIZES, type ArtworkSize, type Motif, type Palette } from './artwork.ts';
import { drawArtwork, PALETTES } from './draw.ts';
import { MOTIFS } from './motifs.ts';

const DEFAULT_WIDTH = 780;
const MAX_WIDTH = 1200;

/**
 * Asks for own keys only, so that `constructor` doesn't pass for a motif.
 */
const isKeyOf = <Key extends string>(table: Record<Key, unknown>, key: string | undefined): key is Key =>
  key !== undefined && Object.hasOwn(table, key);

/**
 * Holds promises, so that requests for a picture still being drawn wait for the same one.
 */
const drawn = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

async function toPng(motif: Motif, palette: Palette, size: ArtworkSize, width: number) {
  const { default: sharp } = await import('sharp');
  const { width: points, height } = ARTWORK_SIZES[size];
  const body = await drawArtwork(motif, palette, size);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" viewBox="0 0 ${points} ${height}">${body}</svg>`;
  // Flat colours need few entries, so that a picture has a few kilobytes.
  return new Uint8Array(await sharp(Buffer.from(svg)).png({ palette: true, colours: 64, dither: 0 }).toBuffer());
}

/** Scaled to the width that the address asks for with `w`, and drawn once. */
export const artworkRoute: HttpRoute = {
  method: 'GET',
  path: '/artwork/*',
  async handle(request) {
    const url = new URL(request.url);
    const [motif, palette, size] = /^\/artwork\/([\w.]+)\.png$/.exec(url.pathname)?.[1]?.split('.') ?? [];
    if (!isKeyOf(MOTIFS, motif) || !isKeyOf(PALETTES, palette) || !isKeyOf(ARTWORK_SIZES, size)) {
      return new Response('Not found.', { status: 404 });
    }
    // `w=5000` gives 1200 and `w=390.7` gives 390. No `w`, `0` or a word comes to 0 or NaN, hence
    // 780.
    const width = Math.min(MAX_WIDTH, Math.floor(Number(url.searchParams.get('w'))) || DEFAULT_WIDTH);
    const key = `${motif}.${palette}.${size}.${width}`;
    const picture = drawn.get(key) ?? toPng(motif, palette, size, Math.max(1, width));
    drawn.set(key, picture);
    return new Response(await picture, {
      headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
    });
  },
};

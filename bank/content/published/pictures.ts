/*
 * Answers four GET routes with PNG pictures that are composed as SVG text and rasterised by sharp.
 * Each handler takes names from the path with an anchored pattern, gets drawings through
 * drawingOf, places them inside a viewBox and hands the result to asPng; a path that does not
 * match gives a 404. The fonts are loaded before the first picture is drawn, and their promise is
 * shared by the whole module.
 */
import { createRequire } from 'node:module';
import type { HttpRoute } from '../../frame/domain.ts';
import { allBanners, type Wording } from '../DomainContent.ts';

const MAX_WIDTH = 1200;
/**
 * English lines hold at most 22 characters and end at a space or the end of the text; Chinese
 * lines end after a comma or question mark, which stays on its line. "Going somewhere? Get travel
 * cover in two minutes" becomes "Going somewhere? Get", "travel cover in two" and "minutes".
 */
const LINE_LENGTH = { en: /\S.{0,21}(?=\s|$)/g, zh: /[^，？]+[，？]?/g };

const FONTS = {
  Figtree: '@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf',
  'Noto Sans TC': '@expo-google-fonts/noto-sans-tc/600SemiBold/NotoSansTC_600SemiBold.ttf',
};
export const PICTURE_FONT = [...Object.keys(FONTS), 'sans-serif'].join();

let fonts: Promise<unknown> | undefined;

/** Drawing one word with a font's file makes the font known to every picture after it. */
function loadFonts(sharp: typeof import('sharp').default) {
  // An ES module has no require of its own, and fontfile needs a path on disk rather than a
  // package path.
  const { resolve } = createRequire(import.meta.url);
  // The promise itself is kept, so requests that arrive while the fonts are loading wait for the
  // same work.
  fonts ??= Promise.all(
    Object.entries(FONTS).map(([font, file]) =>
      sharp({ text: { text: 'Kiv', font, fontfile: resolve(file) } }).toBuffer(),
    ),
  );
  return fonts;
}

const notFound = () => new Response('Not found.', { status: 404 });

export async function drawingOf(name: string): Promise<string | undefined> {
  const { icons } = await import('@iconify-json/fluent-emoji-flat');
  // Only own keys count, so a name such as "constructor" in an address finds no drawing.
  return Object.hasOwn(icons.icons, name) ? icons.icons[name]?.body : undefined;
}

/** Scaled to the width that the address asks for with `w`. */
export async function asPng(url: URL, viewBox: string, body: string): Promise<Response> {
  const { default: sharp } = await import('sharp');
  await loadFonts(sharp);
  // Without `w`, or when it is 0 or not a number, the width is 1200. Otherwise 400.7 gives 400, -5
  // gives 1 and 5000 gives 1200.
  const width = Math.min(MAX_WIDTH, Math.max(1, Math.floor(Number(url.searchParams.get('w'))) || MAX_WIDTH));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" viewBox="${viewBox}">${body}</svg>`;
  return new Response(new Uint8Array(await sharp(Buffer.from(svg)).png().toBuffer()), {
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
  });
}

const thumbnail: HttpRoute = {
  method: 'GET',
  path: '/pictures/*',
  async handle(request) {
    const url = new URL(request.url);
    const drawing = await drawingOf(/^\/pictures\/([\w-]+)\.png$/.exec(url.pathname)?.[1] ?? '');
    const ground = '<circle cx="16" cy="16" r="24" fill="#FFFFFF" fill-opacity=".7"/>';
    // The viewBox spans -16 to 48 across and -18 to 50 down, which leaves a margin around the
    // circle, itself reaching from -8 to 40.
    return drawing ? asPng(url, '-16 -18 64 68', ground + drawing) : notFound();
  },
};

/**
 * The ampersand is escaped first; the other way round, the one in "&lt;" would be escaped again.
 */
const writeLine = (text: string, y: number, colour: string) =>
  `<text x="120" y="${y}" font-family="${PICTURE_FONT}" font-size="14" font-weight="600" fill="${colour}">${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</text>`;

/** A whole banner as one picture. */
const finishedBanner: HttpRoute = {
  method: 'GET',
  path: '/banners/*',
  async handle(request, bank) {
    const url = new URL(request.url);
    const [, slug, ending] = /^\/banners\/([\w-]+)\.(en|zh)\.png$/.exec(url.pathname) ?? [];
    const banner = allBanners(bank).find((known) => known.slug === slug);
    if (!banner) return notFound();

    const language: keyof Wording = ending === 'zh' ? 'zh' : 'en';
    const lines = banner.title[language].match(LINE_LENGTH[language]) ?? [];
    // Each further line starts the block 10 higher and ends it 10 lower, so it stays centred.
    // Three lines stand at 36, 56 and 76, and the call to action at 102.
    const top = 66 - 10 * lines.length;
    const parts = [
      `<rect width="342" height="128" fill="${banner.backgroundColour}"/>`,
      `<g transform="translate(40 32) scale(2)">${await drawingOf(banner.picture)}</g>`,
      ...lines.map((line, index) => writeLine(line, top + 20 * index, '#0F1C24')),
      writeLine(`${banner.ctaText[language]} ›`, top + 20 * lines.length + 6, '#00756B'),
    ];
    return asPng(url, '0 0 342 128', parts.join(''));
  },
};

/** The ground of a campaign's page, whose lower half the content covers. */
const campaignBanner: HttpRoute = {
  method: 'GET',
  path: '/campaign-banners/*',
  async handle(request) {
    const url = new URL(request.url);
    const drawing = await drawingOf(/^\/campaign-banners\/([\w-]+)\.png$/.exec(url.pathname)?.[1] ?? '');
    const ground = '<rect width="390" height="240" fill="#E3F5F0"/>';
    // A 32-unit drawing becomes 80 wide, so it runs from 155 to 235 around the centre of 195, and
    // from 20 to 100 down, within the upper half.
    const picture = `<g transform="translate(155 20) scale(2.5)">${drawing}</g>`;
    return drawing ? asPng(url, '0 0 390 240', ground + picture) : notFound();
  },
};

const MERCHANTS_PER_ROW = 3;

/** What kinds of merchant a campaign counts, side by side. */
const merchantIcons: HttpRoute = {
  method: 'GET',
  path: '/merchant-icons/*',
  async handle(request) {
    const url = new URL(request.url);
    const names = /^\/merchant-icons\/([\w.-]+)\.png$/.exec(url.pathname)?.[1]?.split('.') ?? [];
    const drawings = await Promise.all(names.map(drawingOf));
    // One unknown name refuses the whole picture, so no gap is drawn among the icons.
    if (drawings.length === 0 || drawings.includes(undefined)) return notFound();
    const icons = drawings.map((drawing, index) => {
      // Index 4 is the second icon of the second row, with its centre at (171, 192). The viewBox
      // is 260 high and has room for two rows, so for six icons.
      const x = 57 + 114 * (index % MERCHANTS_PER_ROW);
      const y = 68 + 124 * Math.floor(index / MERCHANTS_PER_ROW);
      const ground = `<circle cx="${x}" cy="${y}" r="46" fill="#E3F5F0"/>`;
      return `${ground}<g transform="translate(${x - 26} ${y - 26}) scale(1.625)">${drawing}</g>`;
    });
    return asPng(url, '0 0 342 260', icons.join(''));
  },
};

export const pictureRoutes = [thumbnail, finishedBanner, campaignBanner, merchantIcons];

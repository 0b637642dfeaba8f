// Draws the laisee covers and logos that the local bank's content service hands out.
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { LAISEE_COVERS, MERCHANT_LOGOS } from '../bank/activities/pictures.ts';
import { FUNDS } from '../bank/funds/catalogue.ts';
import { HOUSES } from '../bank/funds/houses.ts';
import { type Instrument, instrumentsOf } from '../bank/investments/instruments/catalogue.ts';
import { seededNumber } from '../bank/investments/instruments/seededNumber.ts';
import { OAUTH_CLIENTS } from '../bank/openbanking/clients.ts';
import { OTHER_BANKS } from '../bank/openbanking/consents.ts';
import { emoji } from './pictures/compose.ts';

/**
 * Ends in a slash, which `draw` relies on when it appends a path to it.
 */
const FOLDER = fileURLToPath(new URL('../bank/content/static/', import.meta.url));
const GOLD = '#F3CF85';
const REDS = ['#C8322B', '#A81F2D', '#D9482B', '#B92552', '#8E1B2C'];

/**
 * `path` is relative to `FOLDER` and may name folders that do not exist yet. Where `body` paints
 * nothing, the picture stays transparent.
 */
async function draw(path: string, width: number, height: number, body: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;
  mkdirSync(dirname(FOLDER + path), { recursive: true });
  await sharp(Buffer.from(svg))
    .png({ palette: true, dither: 0, colours: 96 })
    .toFile(FOLDER + path);
}

function cover(motif: string, red: string | undefined) {
  // Three rows of seven circles overlap like scales: a radius of 44 is more than half the spacing
  // of 80, and the middle row is shifted by 40. Later rows are painted over earlier ones, so the
  // order matters. The first circle of the middle row is centred at 40, 764.
  const waves = [0, 1, 2].flatMap((row) =>
    [0, 1, 2, 3, 4, 5, 6].map(
      (column) => `<circle cx="${column * 80 + (row % 2) * 40}" cy="${730 + row * 34}" r="44" fill="${red}"/>`,
    ),
  );
  return `<rect width="480" height="800" fill="${red}"/>
    <g stroke="${GOLD}" stroke-width="3" stroke-opacity=".6">${waves.join('')}</g>
    <path d="M0 0H480V110Q240 230 0 110Z" fill="#000" fill-opacity=".14"/>
    <path d="M0 110Q240 230 480 110" fill="none" stroke="${GOLD}" stroke-width="5"/>
    <circle cx="240" cy="420" r="164" fill="none" stroke="${GOLD}" stroke-width="4"/>
    <circle cx="240" cy="420" r="148" fill="#FFF4DF"/>${emoji(motif, 240, 420, 200)}`;
}

// The red follows from a cover's position in `LAISEE_COVERS`: the sixth has index 5 and gets the
// first red again. Inserting a cover therefore recolours those after it.
for (const [index, [id, motif]] of Object.entries(LAISEE_COVERS).entries()) {
  const single = cover(motif, REDS[index % REDS.length]);
  // The `viewBox` shrinks the whole cover to 0.8 of its size. The border is centred on the edge,
  // so its outer half is cut off.
  const small = (x: number, y: number) =>
    `<svg x="${x}" y="${y}" width="384" height="640" viewBox="0 0 480 800">${single}<rect width="480" height="800" fill="none" stroke="${GOLD}" stroke-width="10"/></svg>`;
  await draw(`laisee/${id}.png`, 480, 800, single);
  // The second small cover is painted over the first, and together they stand centred: 18 is left
  // free at both sides and 40 above and below.
  await draw(
    `laisee/${id}-pair.png`,
    480,
    800,
    `<rect width="480" height="800" fill="#6E1220"/>${small(78, 40)}${small(18, 120)}`,
  );
}

// Both versions have the same lettering and no ground, and differ only in their two colours.
for (const [name, ink, accent] of [
  ['logo', '#0F1C24', '#00756B'],
  ['logo-white', '#FFFFFF', '#35D6AE'],
]) {
  await draw(
    `kiv-picks/${name}.png`,
    390,
    96,
    `<g font-family="sans-serif" font-size="76" font-weight="700" letter-spacing="-2"><text x="4" y="72" fill="${ink}">Kiv<tspan fill="${accent}">Picks</tspan></text></g>`,
  );
}

/**
 * The file names come from the same tables that the bank uses, so a new entry there needs another
 * run of this script.
 */
const logos = [
  ...Object.entries(MERCHANT_LOGOS).map(([id, motif]) => ({ path: `merchants/${id}.png`, motif })),
  ...OAUTH_CLIENTS.map(({ clientId, motif }) => ({ path: `openapi/iads/${clientId}.png`, motif })),
  ...OTHER_BANKS.map(({ bankCode, motif }) => ({ path: `openapi/iads/${bankCode}.png`, motif })),
];

for (const { path, motif } of logos) {
  await draw(path, 240, 240, `<rect width="240" height="240" fill="#F0F3F4"/>${emoji(motif, 120, 120, 140)}`);
}

/** Whole shapes and cut ones, in a square of 100, for marks that differ at a glance. */
const SHAPES = [
  '<circle cx="50" cy="50" r="26"/>',
  '<path d="M50 22L78 72H22Z"/>',
  '<rect x="26" y="26" width="48" height="48" rx="12"/>',
  '<path d="M24 50A26 26 0 0 1 76 50Z"/><path d="M24 56H76V66H24Z"/>',
  '<path d="M50 20L78 50L50 80L22 50Z"/>',
  '<path d="M26 70V46L38 36V70ZM44 70V30L56 20V70ZM62 70V46L74 36V70Z"/>',
  '<path fill-rule="evenodd" d="M50 22A28 28 0 1 0 50 78A28 28 0 1 0 50 22ZM58 32A19 19 0 1 1 58 68A19 19 0 1 1 58 32Z"/>',
  '<path d="M22 58Q36 34 50 58T78 58V74H22ZM22 40Q36 16 50 40T78 40V48Q64 24 50 48T22 48Z"/>',
  '<path d="M30 24H46V44H70V60H46V76H30Z"/>',
  '<circle cx="38" cy="50" r="17"/><circle cx="64" cy="50" r="11"/>',
];

/** Funds of one house share its mark. */
const ownerOf = ({ kind, nameEn }: Instrument) => (kind === 'etf' ? (nameEn.split(' ')[0] ?? nameEn) : nameEn);

/**
 * The look depends on `owner` alone, so equal names give equal marks in any file and on any run.
 * Each seeded number is used as a fraction below 1: 0.5 would give hue 180, the sixth of the ten
 * shapes and a half turn. The shape's hue lies 20 degrees further and wraps round, from 350 to 10.
 */
function drawMark(path: string, owner: string) {
  const hue = Math.floor(seededNumber(owner, 'hue') * 360);
  const shape = SHAPES[Math.floor(seededNumber(owner, 'shape') * SHAPES.length)];
  const turn = Math.floor(seededNumber(owner, 'turn') * 4) * 90;
  return draw(
    path,
    120,
    120,
    `<svg viewBox="0 0 100 100"><rect width="100" height="100" fill="hsl(${hue} 55% 34%)"/>
      <g fill="hsl(${(hue + 20) % 360} 80% 92%)" transform="rotate(${turn} 50 50)">${shape}</g></svg>`,
  );
}

/**
 * Instruments listed here by `ric` are passed over, and no file is written for them.
 */
const WITHOUT_LOGO = ['06618.HK'];

for (const instrument of (['HK', 'US', 'DA'] as const).flatMap((market) => instrumentsOf(market))) {
  if (WITHOUT_LOGO.includes(instrument.ric)) continue;
  // Hong Kong tickers are filled up to four digits, so 5 becomes 0005. A longer one, and those of
  // the other markets, stay as they are.
  const code = instrument.ticker.padStart(instrument.market === 'HK' ? 4 : 0, '0');
  await drawMark(`symbols/${code}.png`, ownerOf(instrument));
}

// The seed is the English name of the fund's house, so all its funds look alike, as does an ETF
// whose name begins with that same single word.
for (const { isin, group } of FUNDS) await drawMark(`mutual-funds/isins/${isin}.png`, HOUSES[group.house].en);

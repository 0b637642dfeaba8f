// Draws the laisee covers and logos that the local bank's content service hands out.
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { LAISEE_COVERS, MERCHANT_LOGOS } from '../bank/activities/pictures.ts';
import { OAUTH_CLIENTS } from '../bank/openbanking/clients.ts';
import { OTHER_BANKS } from '../bank/openbanking/consents.ts';
import { emoji } from './pictures/compose.ts';

const FOLDER = fileURLToPath(new URL('../bank/content/static/', import.meta.url));
const GOLD = '#F3CF85';
const REDS = ['#C8322B', '#A81F2D', '#D9482B', '#B92552', '#8E1B2C'];

async function draw(path: string, width: number, height: number, body: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;
  mkdirSync(dirname(FOLDER + path), { recursive: true });
  await sharp(Buffer.from(svg))
    .png({ palette: true, dither: 0, colours: 96 })
    .toFile(FOLDER + path);
}

function cover(motif: string, red: string | undefined) {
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

for (const [index, [id, motif]] of Object.entries(LAISEE_COVERS).entries()) {
  const single = cover(motif, REDS[index % REDS.length]);
  const small = (x: number, y: number) =>
    `<svg x="${x}" y="${y}" width="384" height="640" viewBox="0 0 480 800">${single}<rect width="480" height="800" fill="none" stroke="${GOLD}" stroke-width="10"/></svg>`;
  await draw(`laisee/${id}.png`, 480, 800, single);
  await draw(
    `laisee/${id}-pair.png`,
    480,
    800,
    `<rect width="480" height="800" fill="#6E1220"/>${small(78, 40)}${small(18, 120)}`,
  );
}

const logos = [
  ...Object.entries(MERCHANT_LOGOS).map(([id, motif]) => ({ path: `merchants/${id}.png`, motif })),
  ...OAUTH_CLIENTS.map(({ clientId, motif }) => ({ path: `openapi/iads/${clientId}.png`, motif })),
  ...OTHER_BANKS.map(({ bankCode, motif }) => ({ path: `openapi/iads/${bankCode}.png`, motif })),
];

for (const { path, motif } of logos) {
  await draw(path, 240, 240, `<rect width="240" height="240" fill="#F0F3F4"/>${emoji(motif, 120, 120, 140)}`);
}

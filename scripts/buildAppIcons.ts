// Draws the launcher's and the launch screen's pictures from the browser's icon.
import { mkdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const FOLDER = fileURLToPath(new URL('../native/icons/', import.meta.url));
const PREVIEWS = fileURLToPath(new URL('../src/assets/appIcons/', import.meta.url));
const SIZE = 1024;
const PREVIEW_SIZE = 336;
/** The square around the mark itself begins here. */
const MARK_INSET = 14;

const icon = readFileSync(new URL('../public/icon.svg', import.meta.url), 'utf8');
const ground = /<rect[^>]* fill="([^"]+)"/.exec(icon)?.[1];
const mark = /<path[^>]*>/.exec(icon)?.[0];
if (!ground || !mark) throw new Error('public/icon.svg must be one rectangle with one path on it.');

/** The mark stands in a square of 64, with `margin` around that. */
function drawMark(margin: number, color = '#fff') {
  const viewBox = `${-margin} ${-margin} ${64 + 2 * margin} ${64 + 2 * margin}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="${viewBox}">${mark?.replace('#fff', color)}</svg>`;
  return sharp(Buffer.from(svg));
}

mkdirSync(FOLDER, { recursive: true });
// iOS rounds the corners itself and refuses transparency. Android shows only the middle two thirds.
await drawMark(0).flatten({ background: ground }).toFile(`${FOLDER}icon.png`);
await drawMark(16).toFile(`${FOLDER}mark.png`);
// Android draws it small, in one colour.
await drawMark(-MARK_INSET).toFile(`${FOLDER}notification.png`);

const alternates: Record<string, { ground: string; mark: string }> = JSON.parse(
  readFileSync(`${FOLDER}../alternateIcons.json`, 'utf8'),
);
for (const [name, colors] of Object.entries(alternates)) {
  await drawMark(0, colors.mark).flatten({ background: colors.ground }).toFile(`${FOLDER}icon${name}.png`);
  await drawMark(16, colors.mark).toFile(`${FOLDER}mark${name}.png`);
}

mkdirSync(PREVIEWS, { recursive: true });
for (const name of ['', ...Object.keys(alternates)]) {
  await sharp(`${FOLDER}icon${name}.png`)
    .resize(PREVIEW_SIZE)
    .png({ palette: true })
    .toFile(`${PREVIEWS}${name || 'Default'}.png`);
}
console.log('Pictures written to native/icons and src/assets/appIcons');

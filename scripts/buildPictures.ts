// Draws the pictures listed in pictures/pictures.ts and writes the table that the app reads.
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import type { Picture } from './pictures/compose.ts';
import { pictures } from './pictures/pictures.ts';

const FOLDER = fileURLToPath(new URL('../src/assets/images/', import.meta.url));
const TABLE = 'imageTable.ts';
const PIXELS_PER_POINT = 3;

// Words in pictures are set in the app's font, which the machine need not have.
process.env.FONTCONFIG_FILE = fileURLToPath(new URL('pictures/fonts.conf', import.meta.url));

async function draw(name: string, { width, height, body }: Picture): Promise<void> {
  const size = `width="${width * PIXELS_PER_POINT}" height="${height * PIXELS_PER_POINT}"`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${body}</svg>`;
  await sharp(Buffer.from(svg)).webp({ quality: 90, smartSubsample: true, effort: 6 }).toFile(`${FOLDER}${name}.webp`);
}

const entries = Object.entries(pictures).sort(([a], [b]) => a.localeCompare(b, 'en'));

mkdirSync(FOLDER, { recursive: true });
await Promise.all(entries.map(([name, picture]) => draw(name, picture)));

const rows = entries.map(([name, { width, height }]) => `  ${name}: [require('./${name}.webp'), ${width}, ${height}],`);
writeFileSync(
  FOLDER + TABLE,
  `// Written by \`npm run pictures\` from scripts/pictures/pictures.ts. Do not edit.
import type { ImageSourcePropType } from 'react-native';

type Row = readonly [source: ImageSourcePropType, width: number, height: number];

export const ImageType = {
${entries.map(([name]) => `  ${name}: '${name}',`).join('\n')}
} as const;
export type ImageType = keyof typeof ImageType;

export const imageTable: Record<ImageType, Row> = {
${rows.join('\n')}
};
`,
);

for (const file of readdirSync(FOLDER)) {
  const isStale = file.endsWith('.webp') && !(file.replace('.webp', '') in pictures);
  if (isStale) rmSync(FOLDER + file);
}
console.log(`${entries.length} pictures written to src/assets/images`);

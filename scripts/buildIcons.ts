/*
 * Builds the icon font and the table that maps icon names to its code points. Outlines are read
 * from the Phosphor drawings, turned into an SVG font and converted to TrueType. Font and table
 * rest on the same order of `drawings`, so they belong together.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { ICON_DRAWINGS } from './iconDrawings.ts';

const DRAWINGS_FOLDER = new URL('../node_modules/@phosphor-icons/core/assets/', import.meta.url);
const OUTPUT_FOLDER = new URL('../src/assets/fonts/', import.meta.url);

const FAMILY = 'icomoon';
/**
 * Lies in Unicode's private use area, so no icon takes the place of a real character.
 */
const FIRST_CODE_POINT = 0xe900;
const DRAWING_SIZE = 256;
const EM = 1024;
const ASCENT = 896;

function readOutline(drawing: string): string {
  // The suffix picks the folder: `house-bold` is read from `bold`, plain `house` from `regular`.
  const weight = /-(fill|bold)$/.exec(drawing)?.[1] ?? 'regular';
  const svg = readFileSync(new URL(`${weight}/${drawing}.svg`, DRAWINGS_FOLDER), 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, path = '']) => path);
  if (paths.length === 0) throw new Error(`The drawing "${drawing}" has no outline.`);

  // A font's y axis points up from the baseline.
  const scale = EM / DRAWING_SIZE;
  // With a scale of 4, the drawing's top edge lands at 896 and its bottom edge, 256, at -128,
  // which match the ascent and descent.
  return paths.map((path) => svgpath(path).abs().unarc().scale(scale, -scale).translate(0, ASCENT).toString()).join('');
}

// Names with the same drawing share one glyph.
const drawings = [...new Set(Object.values(ICON_DRAWINGS))];
/**
 * Reordering the table can move code points.
 */
const codePointOf = (drawing: string) => FIRST_CODE_POINT + drawings.indexOf(drawing);

const glyphs = drawings.map(
  (drawing) => `<glyph glyph-name="${drawing}" unicode="&#${codePointOf(drawing)};" d="${readOutline(drawing)}"/>`,
);
const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
${glyphs.join('\n')}
</font></defs></svg>`;

// A fixed time stamp gives the same file for the same table.
const font = svg2ttf(svgFont, { ts: 0, description: 'The icons of the Kiv Bank app', url: '' });
const glyphMap = Object.fromEntries(
  Object.entries(ICON_DRAWINGS).map(([name, drawing]) => [name, codePointOf(drawing)]),
);

writeFileSync(new URL('KivIcons.ttf', OUTPUT_FOLDER), font.buffer);
writeFileSync(new URL('iconGlyphs.json', OUTPUT_FOLDER), `${JSON.stringify(glyphMap, null, 2)}\n`);
console.log(`${Object.keys(glyphMap).length} icon names, ${drawings.length} glyphs`);

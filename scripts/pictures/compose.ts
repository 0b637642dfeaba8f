import { readFileSync } from 'node:fs';

/** A vector drawing and its size in points. */
export type Picture = { width: number; height: number; body: string };

type EmojiSet = { icons: Record<string, { body: string } | undefined> };
type Ends = readonly [from: string, to: string];

const INK = '#0F1C24';
const HIGHLIGHT = '#35D6AE';
const EMOJI_GRID = 32;

/** The soft ground of each hue, and the stronger tone of the specks around it. */
const HUES = {
  jade: ['#DDF2EC', '#9FDCCB'],
  blue: ['#E1EAFB', '#AFC5F4'],
  amber: ['#FFF0D4', '#FFD48F'],
  purple: ['#EBE4FA', '#C7B5F1'],
  pink: ['#FBE4EC', '#F2B3C9'],
  grey: ['#E4E9EB', '#CDD4D8'],
} as const;

function readPackageFile(path: string): string {
  return readFileSync(new URL(`../../node_modules/${path}`, import.meta.url), 'utf8');
}

const emojiSet: EmojiSet = JSON.parse(readPackageFile('@iconify-json/fluent-emoji-flat/icons.json'));

export function emoji(name: string, centreX: number, centreY: number, size: number): string {
  const body = emojiSet.icons[name]?.body;
  if (!body) throw new Error(`The picture set has no "${name}"`);
  const place = `translate(${centreX - size / 2} ${centreY - size / 2})`;
  return `<g transform="${place} scale(${size / EMOJI_GRID})">${body}</g>`;
}

function gradientGround([from, to]: Ends): string {
  return `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#ground)"/>`;
}

function ripples(centreX: number, centreY: number, step: number, color: string): string {
  const ring = (count: number) =>
    `<circle cx="${centreX}" cy="${centreY}" r="${step * count}" fill="${color}" fill-opacity=".03" stroke="${color}" stroke-opacity="${0.26 - count * 0.05}" stroke-width=".75"/>`;
  return [1, 2, 3, 4].map(ring).join('');
}

/** An illustration: one subject on a soft ground, with a small companion at its foot. */
export function scene(subject: string, hue: keyof typeof HUES, companion?: string): Picture {
  const [ground, speck] = HUES[hue];
  const beside = companion
    ? `<circle cx="156" cy="154" r="27" fill="#FFFFFF" stroke="${ground}" stroke-width="2"/>${emoji(companion, 156, 154, 32)}`
    : `<circle cx="180" cy="166" r="4" fill="${speck}"/>`;
  return {
    width: 200,
    height: 200,
    body: `<rect x="24" y="24" width="152" height="152" rx="56" fill="${ground}"/>
      <circle cx="22" cy="40" r="6" fill="${speck}"/><circle cx="40" cy="17" r="3" fill="${speck}"/>
      ${emoji(subject, 100, 100, 92)}${beside}`,
  };
}

/** A subject alone, for rows and banners. */
export function spot(subject: string): Picture {
  return { width: 64, height: 64, body: emoji(subject, 32, 32, 64) };
}

/** A subject for the disc of the campaigns' row, which hides the left and the lower edge of its picture. */
export function discSpot(subject: string): Picture {
  return { width: 64, height: 64, body: emoji(subject, 40, 28, 38) };
}

/** A sign of the icon set as a picture. */
export function glyph(name: string, color = INK): Picture {
  const drawing = readPackageFile(`@phosphor-icons/core/assets/regular/${name}.svg`);
  return { width: 36, height: 36, body: `<g color="${color}">${drawing}</g>` };
}

/** The face of a card in the wallet. Its left half stays calm for the texts laid over it. */
export function cardFace(ends: Ends, { motif, line = '#FFFFFF' }: { motif?: string; line?: string } = {}): Picture {
  return {
    width: 320,
    height: 202,
    body: gradientGround(ends) + ripples(256, 92, 46, line) + (motif ? emoji(motif, 256, 92, 56) : ''),
  };
}

/** The face of a product's card. Its sign is embossed at the right, faint enough for texts to lie over it. */
export function productFace(ends: Ends, sign: string, line = '#FFFFFF'): Picture {
  const drawing = readPackageFile(`@phosphor-icons/core/assets/thin/${sign}-thin.svg`);
  const embossed = drawing.replace('<svg ', '<svg x="182" y="32" width="184" height="184" ');
  return {
    width: 342,
    height: 198,
    body: `${gradientGround(ends)}<g color="${line}" opacity=".12">${embossed}</g>`,
  };
}

/** The ground of a whole screen. */
export function backdrop(ends: Ends, line: string): Picture {
  return { width: 375, height: 812, body: gradientGround(ends) + ripples(360, 40, 110, line) };
}

/** The bank's name, alone or on a card-shaped ground. */
export function wordmark(color: string, { ground }: { ground?: string } = {}): Picture {
  const letters = `<path d="M5 4v32M22 15 6 27m7-5 10 14M36 16v20M49 16l10 20 10-20" fill="none" stroke="${color}" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"/>
    <circle cx="36" cy="5" r="4.25" fill="${HIGHLIGHT}"/>`;
  if (!ground) return { width: 74, height: 40, body: letters };
  return {
    width: 120,
    height: 76,
    body: `<rect width="120" height="76" rx="12" fill="${ground}"/><g transform="translate(23 18)">${letters}</g>`,
  };
}

/** The label of a phone's wallet, on a button's ground or alone. */
export function walletMark(words: string, width: number, height: number, ground?: string): Picture {
  const size = Math.min(height * 0.62, (width * 1.1) / words.length);
  return {
    width,
    height,
    body: `${ground ? `<rect width="${width}" height="${height}" rx="${height / 4}" fill="${ground}"/>` : ''}
      <text x="${width / 2}" y="${height / 2 + size * 0.36}" text-anchor="middle" font-family="Figtree, sans-serif" font-size="${size}" font-weight="700" fill="#FFFFFF">${words}</text>`,
  };
}

/** The mark of a scheme, named in Chinese and English. Needs a Chinese font on the machine. */
export function badge(subject: string, [chinese, english]: readonly [string, string]): Picture {
  return {
    width: 200,
    height: 63,
    body: `<rect x=".5" y=".5" width="199" height="62" rx="14" fill="#FFFFFF" stroke="${HUES.grey[1]}"/>
      ${emoji(subject, 30, 31.5, 38)}
      <g font-family="Figtree, sans-serif" fill="${INK}">
        <text x="56" y="31" font-size="19" font-weight="700">${chinese}</text>
        <text x="56" y="47" font-size="9.5">${english}</text>
      </g>`,
  };
}

/** The covered face of a card to scratch, which stands upright. */
export function scratchCard(ends: Ends, motif: string, line = '#FFFFFF'): Picture {
  return {
    width: 180,
    height: 240,
    body: `${gradientGround(ends) + ripples(90, 112, 40, line)}
      <circle cx="90" cy="112" r="46" fill="${line}" fill-opacity=".18"/>${emoji(motif, 90, 112, 60)}
      <rect x="10" y="10" width="160" height="220" rx="14" fill="none" stroke="${line}" stroke-opacity=".45" stroke-width="1.5" stroke-dasharray="3 5"/>`,
  };
}

/** Three cards on top of each other. */
export function cardStack(card: Picture): Picture {
  const { width, height, body } = card;
  const clip = `<clipPath id="corners"><rect width="${width}" height="${height}" rx="20"/></clipPath>`;
  const turned = (degrees: number) =>
    `<g transform="translate(36 18) scale(.36) rotate(${degrees} ${width / 2} ${height})"><g clip-path="url(#corners)">
      <svg width="${width}" height="${height}">${body}</svg></g>
      <rect width="${width}" height="${height}" rx="20" fill="none" stroke="#FFFFFF" stroke-width="7"/></g>`;
  return { width: 136, height: 116, body: clip + [-16, 16, 0].map(turned).join('') };
}

import { readAllTexts } from '../lib/textTables.ts';
import {
  type Animation,
  box,
  disc,
  drawPicture,
  emoji,
  type Place,
  type Point,
  path,
  picture,
  placed,
  shapes,
} from './compose.ts';

const LANGUAGES = { En: 'en', Zh: 'zh' } as const;
type Language = (typeof LANGUAGES)[keyof typeof LANGUAGES];

/** As the faces of the cards in `pictures.ts`. */
const FINISHES = {
  Blue: { ends: ['#0C2B4E', '#00756B'], line: '#FFFFFF' },
  Metal: { ends: ['#05090C', '#2B3A44'], line: '#D9BE8C' },
} as const;
type Finish = (typeof FINISHES)[keyof typeof FINISHES];

const CARD: Point = [232, 146];
const CENTRE: Point = [CARD[0] / 2, CARD[1] / 2];
const EDGE = 'M16 0H216A16 16 0 0 1 232 16V130A16 16 0 0 1 216 146H16A16 16 0 0 1 0 130V16A16 16 0 0 1 16 0Z';
const WORDMARK = 'M5 4v32M22 15 6 27m7-5 10 14M36 16v20M49 16l10 20 10-20';

const card = ({ ends, line }: Finish, place: Place) =>
  shapes(
    { around: CENTRE, ...place, within: EDGE },
    box(...CARD, 16, { fill: ends }),
    ...[130, 97, 64, 31].map((radius) => disc([186, 66], radius, { fill: line, fillOpacity: 4 })),
    placed(
      { at: [17, 18], size: 80 },
      path(WORDMARK, { stroke: '#FFFFFF', width: 6.5 }),
      disc([36, 5], 4.25, { fill: '#35D6AE' }),
    ),
  );

function textOf(key: string, language: Language): string {
  const words = readAllTexts()[key]?.[language];
  if (!words) throw new Error(`There is no text "${key}"`);
  return words;
}

/** The card turns over once: what it pays from changes with its side. */
async function switching(to: 'credit' | 'main', finish: Finish, language: Language): Promise<Animation> {
  const label = (account: typeof to) =>
    drawPicture(
      account,
      130,
      24,
      `<text x="65" y="17" font-size="15" font-weight="500" fill="${finish.line}">${textOf(`cards.account.${account}`, language)}</text>`,
    );
  const from = to === 'credit' ? 'main' : 'credit';
  const [front, back] = [await label(from), await label(to)];
  const at: Point = [145, 97];
  const leaving = { 0: 100, 60: 100, 84: 0 };
  const coming = { 84: 0, 108: 100 };
  const turned = (width: Record<number, number>) =>
    Object.fromEntries(Object.entries(width).map(([frame, share]) => [frame, [share, 100] as const]));
  const face = (name: typeof front, width: Record<number, number>, span: { from?: number; until?: number }) => [
    {
      ...card(finish, { at, size: turned(width), opacity: name === front ? { 0: 0, 14: 100 } : 100 }),
      ...(span.from ? { ip: span.from } : { op: span.until }),
    },
    picture(name, {
      at: [145, 140],
      opacity: name === front ? { 0: 0, 14: 100, 60: 100, 70: 0 } : { 98: 0, 112: 100 },
      ...span,
    }),
  ];
  return {
    version: '5.5.7',
    width: 290,
    height: 194,
    frames: 300,
    pictures: [front, back],
    layers: [
      ...face(front, leaving, { until: 84 }),
      ...face(back, coming, { from: 84 }),
      shapes(
        { at: [254, 32], size: { 120: 0, 144: 115, 156: 100 }, turn: { 120: -40, 156: 0 }, from: 120 },
        disc([0, 0], 26, { fill: '#FFFFFF' }),
        emoji(to === 'credit' ? 'sparkles' : 'money-bag', 34),
      ),
    ],
  };
}

/** The card sways, with a seal that says what is new about it. It ends as it began, to go on without a seam. */
async function withCredit(canvas: Point, finish: Finish, language: Language): Promise<Animation> {
  const [width, height] = canvas;
  const [x, y] = [width / 2, height / 2];
  const words = textOf('cards.account.credit', language);
  const seal = await drawPicture(
    'image_0',
    103,
    103,
    `<circle cx="51.5" cy="51.5" r="50" fill="#FFFFFF"/><circle cx="51.5" cy="51.5" r="45" fill="#00756B"/>
      <circle cx="51.5" cy="51.5" r="40" fill="none" stroke="#35D6AE" stroke-width="1.5" stroke-dasharray="2 4"/>
      <text x="51.5" y="50" font-size="24" font-weight="700" fill="#35D6AE">+</text>
      <text x="51.5" y="68" font-size="14" font-weight="700" fill="#FFFFFF">${words}</text>`,
  );
  const spark = (at: Point, side: number, start: number) =>
    shapes(
      { at, size: { 0: 60, [start]: 60, [start + 60]: 110, [start + 120]: 60, 480: 60 }, turn: { 0: 0, 480: 90 } },
      emoji('sparkles', side),
    );
  return {
    width,
    height,
    frames: 480,
    pictures: [seal],
    layers: [
      shapes({ at: [x, y] }, disc([0, 0], 138, { fill: '#00756B', fillOpacity: 8 })),
      card(finish, {
        at: { 0: [x, y - 4], 120: [x, y + 6], 240: [x, y - 4], 360: [x, y + 6], 480: [x, y - 4] },
        turn: { 0: -8, 240: -2, 480: -8 },
      }),
      shapes(
        {
          at: { 0: [x - 98, y + 82], 240: [x - 92, y + 68], 480: [x - 98, y + 82] },
          turn: { 0: -10, 240: 14, 480: -10 },
        },
        emoji('coin', 44),
      ),
      picture(seal, {
        at: [x + 78, y + 66],
        size: { 0: 88, 60: 100, 90: 96, 400: 96, 480: 88 },
        turn: { 0: -6, 60: 6, 240: 2, 480: -6 },
      }),
      spark([x + 106, y - 88], 34, 40),
      spark([x - 112, y - 78], 24, 200),
    ],
  };
}

const scenes = {
  switchToDebit: (finish: Finish, language: Language) => switching('main', finish, language),
  switchToCredit: (finish: Finish, language: Language) => switching('credit', finish, language),
  creditStory: (finish: Finish, language: Language) => withCredit([300, 300], finish, language),
  creditBanner: (finish: Finish, language: Language) => withCredit([375, 320], finish, language),
};

export const cardAnimations: Record<string, Promise<Animation>> = Object.fromEntries(
  Object.entries(scenes).flatMap(([name, draw]) =>
    Object.entries(FINISHES).flatMap(([finish, look]) =>
      Object.entries(LANGUAGES).map(([language, code]) => [name + finish + language, draw(look, code)]),
    ),
  ),
);

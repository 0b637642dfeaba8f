import { type Animation, box, disc, emoji, type Place, type Point, path, placed, shapes } from './compose.ts';

const BLUE = '#0C2B4E';
const PURPLE = '#2C1A5E';
const CONFETTI = ['#35D6AE', '#FFD48F', '#F2B3C9', '#AFC5F4', '#FFFFFF'];

/** Always the same scatter, so that a new drawing changes no file by itself. */
const scattered = (index: number, range: number) => Math.round(((index * 0.618034 + 0.31) % 1) * range);

/** Pieces that fall from above. Those that come to lie below the line, where texts stand, are gone by then. */
function confetti([width, height]: Point, line: number, count: number, frames: number) {
  return Array.from({ length: count }, (_, index) => {
    const x = Math.round(((index + 0.5) / count) * width);
    const y = scattered(index + 3, height * 0.92) + 8;
    const start = scattered(index, frames * 0.3);
    const end = start + Math.round(frames * 0.6);
    const paint = { fill: CONFETTI[index % CONFETTI.length] ?? '#FFFFFF' };
    return shapes(
      {
        at: { [start]: [x - 20, -20], [end]: [x, y] },
        turn: { [start]: 0, [end]: 200 + scattered(index, 300) },
        opacity: y < line ? 85 : { [start]: 85, [end - 40]: 0 },
      },
      index % 3 === 0 ? disc([0, 0], 4, paint) : placed({ at: [-4, -2.5] }, box(9, 5, 1.5, paint)),
    );
  });
}

/** Stands over the list of what is settled, whose place is below. */
export const loanSuccess: Animation = {
  width: 375,
  height: 479,
  frames: 180,
  layers: [
    ...[104, 82, 62].map((radius, index) =>
      shapes(
        { at: [187.5, 112], size: { [index * 6]: 0, [index * 6 + 40]: 100 } },
        disc([0, 0], radius, { fill: '#FFFFFF', fillOpacity: 10 }),
      ),
    ),
    ...confetti([375, 479], 200, 30, 180),
    shapes(
      { at: [187.5, 112], size: { 14: 0, 40: 112, 54: 100 }, turn: { 14: -30, 54: 0 } },
      emoji('party-popper', 92),
    ),
    shapes(
      { at: [236, 154], size: { 60: 0, 78: 118, 90: 100 } },
      disc([0, 0], 22, { fill: '#35D6AE', stroke: '#FFFFFF', width: 4 }),
      path('M-9 1L-3 7L9-6', { stroke: BLUE, width: 4.5, drawn: { 78: 0, 100: 100 } }),
    ),
  ],
};

const COVER: Point = [390, 300];
const CARD: Point = [90, 120];

const scratchCard = (ends: readonly [string, string], motif: string, place: Place) =>
  shapes(
    { around: [CARD[0] / 2, CARD[1] / 2], ...place },
    box(...CARD, 12, { fill: ends, stroke: '#FFFFFF', width: 4 }),
    disc([45, 56], 26, { fill: '#FFFFFF', fillOpacity: 18 }),
    placed({ at: [45, 56] }, emoji(motif, 36)),
    placed({ at: [8, 8] }, box(74, 104, 8, { stroke: '#FFFFFF', width: 1, dash: 3 })),
  );

/** From the bottom one to the top one. */
const FAN = [
  { x: 139, turn: -14 },
  { x: 251, turn: 14 },
  { x: 195, turn: 0 },
];

/** The ends of its ground, and what is on it. */
type Motif = readonly [from: string, to: string, picture: string];
type Cards = { ground: readonly [string, string]; motifs: readonly [Motif, Motif, Motif]; around: string };

/** Three cards fall onto the page, one after the other. */
const fallingCards = ({ ground, motifs, around }: Cards): Animation => ({
  width: COVER[0],
  height: COVER[1],
  frames: 120,
  layers: [
    shapes({}, box(...COVER, 0, { fill: ground })),
    ...[150, 110, 70].map((radius) =>
      shapes({ at: [195, 150] }, disc([0, 0], radius, { fill: '#FFFFFF', fillOpacity: 22 })),
    ),
    ...FAN.map(({ x, turn }, index) => {
      const [from, to, motif] = motifs[index] ?? motifs[0];
      const start = index * 12;
      return scratchCard([from, to], motif, {
        at: { [start]: [x, -90], [start + 40]: [x, 156], [start + 54]: [x, 148] },
        turn: { [start]: turn * 3 - 12, [start + 54]: turn },
      });
    }),
    ...(
      [
        [70, 84, 34],
        [322, 70, 42],
        [336, 206, 28],
        [62, 214, 30],
      ] as const
    ).map(([x, y, side], index) =>
      shapes(
        { at: [x, y], size: { [60 + index * 8]: 0, [80 + index * 8]: 120, [92 + index * 8]: 100 } },
        emoji(around, side),
      ),
    ),
  ],
});

export const scratchCards = fallingCards({
  ground: ['#EBE4FA', '#E3F5F0'],
  motifs: [
    [BLUE, '#2457D6', 'coin'],
    ['#8E1B56', '#D9487E', 'crown'],
    [PURPLE, '#6A3FD1', 'wrapped-gift'],
  ],
  around: 'sparkles',
});

export const christmasScratchCards = fallingCards({
  ground: ['#DDF2EC', '#E1EAFB'],
  motifs: [
    ['#0B4634', '#138A5E', 'bell'],
    ['#7A1420', '#C8322B', 'snowman'],
    ['#0B4634', '#00756B', 'christmas-tree'],
  ],
  around: 'snowflake',
});

/** Coins jump out of a gift, again and again. */
export const rewards: Animation = {
  width: 128,
  height: 128,
  frames: 240,
  tellingFrame: 60,
  layers: [
    shapes({}, disc([64, 68], 54, { fill: '#FFF0D4' })),
    ...(
      [
        [-34, 24, 0],
        [34, 20, 24],
        [0, 6, 48],
      ] as const
    ).map(([x, y, start]) =>
      shapes(
        {
          at: {
            [start]: [64, 66],
            [start + 40]: [64 + x, y + 16],
            [start + 120]: [64 + x, y + 22],
            [start + 160]: [64, 66],
          },
          size: { [start]: 30, [start + 40]: 100, [start + 120]: 100, [start + 160]: 30 },
          turn: { [start]: -60, [start + 160]: 60 },
        },
        emoji('coin', 26),
      ),
    ),
    shapes(
      { at: [64, 78], size: { 0: [100, 100], 12: [106, 92], 30: [97, 104], 50: [100, 100] } },
      emoji('wrapped-gift', 72),
    ),
  ],
};

/** Two friends, and what goes from one to the other. */
export const referral: Animation = {
  width: COVER[0],
  height: COVER[1],
  frames: 180,
  layers: [
    shapes({}, box(...COVER, 0, { fill: ['#FBE4EC', '#FFF0D4'] })),
    ...[140, 100].map((radius) =>
      shapes({ at: [195, 140] }, disc([0, 0], radius, { fill: '#FFFFFF', fillOpacity: 30 })),
    ),
    shapes({}, path('M104 150Q195 20 286 150', { stroke: '#F2B3C9', width: 3, dash: 9 })),
    shapes(
      { at: { 0: [-60, 168], 40: [104, 168] } },
      disc([0, 0], 48, { fill: '#FFFFFF' }),
      emoji('smiling-face-with-sunglasses', 74),
    ),
    shapes({ at: { 0: [450, 168], 40: [286, 168] } }, disc([0, 0], 48, { fill: '#FFFFFF' }), emoji('star-struck', 74)),
    shapes(
      {
        at: { 50: [104, 130], 72: [150, 88], 94: [195, 78], 116: [240, 88], 138: [286, 130], 165: [195, 84] },
        size: { 50: 0, 66: 100, 138: 100, 165: 140 },
        turn: { 50: -30, 138: 30, 165: 0 },
      },
      emoji('wrapped-gift', 50),
    ),
    ...(
      [
        [52, 70],
        [338, 76],
        [195, 214],
      ] as const
    ).map((at, index) =>
      shapes(
        { at, size: { [100 + index * 12]: 0, [122 + index * 12]: 120, [136 + index * 12]: 100 } },
        emoji('sparkles', 32),
      ),
    ),
  ],
};

/** A plane that is always on its way. */
export const travel: Animation = {
  width: 390,
  height: 440,
  frames: 480,
  tellingFrame: 240,
  layers: [
    shapes({}, box(390, 440, 0, { fill: ['#AFC5F4', '#E1EAFB'] })),
    shapes({ at: [312, 92], size: { 0: 100, 240: 108, 480: 100 } }, emoji('sun', 84)),
    shapes({ at: [195, 470], turn: { 0: -6, 240: 6, 480: -6 } }, emoji('globe-showing-asia-australia', 330)),
    ...(
      [
        [150, 96],
        [250, 70],
        [74, 60],
      ] as const
    ).flatMap(([y, side], index) => {
      // Each cloud leaves at one side while it comes in again at the other.
      const start = 60 + index * 130;
      const x = Math.round(450 - ((480 - start) / 480) * 510);
      return [
        shapes({ at: { [start]: [450, y], 480: [x, y] }, from: start }, emoji('cloud', side)),
        shapes({ at: { 0: [x, y], [start]: [-60, y] }, until: start }, emoji('cloud', side)),
      ];
    }),
    shapes(
      {
        at: { 0: [195, 226], 120: [203, 208], 240: [195, 226], 360: [187, 212], 480: [195, 226] },
        turn: { 0: 0, 120: -5, 240: 0, 360: 4, 480: 0 },
      },
      emoji('airplane', 150),
    ),
  ],
};

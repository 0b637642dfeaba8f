import { readAllTexts } from '../lib/textTables.ts';
import { type Animation, box, disc, drawPicture, emoji, path, picture, placed, shapes, text } from './compose.ts';

const INK = '#0F1C24';
const BRAND = '#00756B';
const HIGHLIGHT = '#35D6AE';
const SELECTION = '#E3F5F0';
const GREY = '#CDD4D8';

const STEPS = ['frame', 'holdStill', 'done'] as const;
const FACE_FRAME = 'M187 22C241 22 274 70 274 136S236 262 187 262S100 202 100 136S133 22 187 22Z';

/** In three steps: a face comes into the frame, is scanned, and is ticked off. */
export async function selfieGuide(language: 'en' | 'zh'): Promise<Animation> {
  const words = await Promise.all(
    STEPS.map((step) =>
      drawPicture(
        step,
        340,
        36,
        `<text x="170" y="25" font-size="20" font-weight="500" fill="${INK}">${readAllTexts()[`settings.selfieSetup.guide.${step}`]?.[language]}</text>`,
      ),
    ),
  );
  return {
    width: 375,
    height: 344,
    frames: 356,
    tellingFrame: 150,
    pictures: words,
    layers: [
      shapes({}, path(FACE_FRAME, { fill: SELECTION })),
      shapes(
        { opacity: { 0: 0, 20: 100, 335: 100, 355: 0 }, within: FACE_FRAME },
        placed({ at: { 0: [130, 224], 60: [187, 190] }, size: { 0: 60, 60: 100 } }, emoji('office-worker', 320)),
      ),
      shapes(
        { opacity: { 118: 0, 126: 100, 224: 100, 232: 0 }, within: FACE_FRAME },
        placed({ at: { 122: [100, 40], 176: [100, 244], 230: [100, 40] } }, box(174, 4, 0, { fill: HIGHLIGHT })),
      ),
      shapes({}, path(FACE_FRAME, { stroke: BRAND, width: 4 })),
      shapes(
        { at: [252, 226], size: { 240: 0, 258: 115, 268: 100 }, opacity: { 335: 100, 355: 0 }, from: 240 },
        disc([0, 0], 28, { fill: BRAND, stroke: '#FFFFFF', width: 4 }),
        path('M-12 1L-4 9L12-8', { stroke: '#FFFFFF', width: 5, drawn: { 254: 0, 276: 100 } }),
      ),
      ...words.map((word, step) => {
        const [from, until] = [step * 119, step === 2 ? 356 : (step + 1) * 119];
        return picture(word, {
          at: [187, 308],
          opacity: { [from]: 0, [from + 14]: 100, [until - 14]: 100, [until - 1]: 0 },
          from,
          until,
        });
      }),
    ],
  };
}

const SIGNATURE = 'M12 62C30 8 44 14 38 44S34 76 52 50S74 26 78 46S92 70 104 44S128 24 134 46S152 66 188 34';

/** A finger signs. The app fills in both tips. */
export const eSignatureTips: Animation = {
  width: 375,
  height: 375,
  frames: 360,
  tellingFrame: 300,
  layers: [
    shapes({ at: [24, 116] }, box(327, 168, 24, { fill: SELECTION })),
    shapes({ at: [40, 132] }, box(295, 136, 14, { stroke: GREY, width: 1.5, dash: 6 })),
    shapes({ at: [72, 232] }, box(231, 1.5, 0, { fill: GREY })),
    shapes(
      { at: [87, 154], opacity: { 330: 100, 355: 0 } },
      path(SIGNATURE, { stroke: INK, width: 4.5, drawn: { 50: 0, 220: 100 } }),
    ),
    shapes(
      {
        at: {
          20: [120, 290],
          50: [108, 240],
          90: [140, 216],
          130: [174, 226],
          170: [216, 214],
          220: [284, 212],
          250: [330, 300],
        },
        opacity: { 20: 0, 40: 100, 225: 100, 250: 0 },
      },
      emoji('backhand-index-pointing-up', 54),
    ),
    text('{{TEXT_1}}', [327, 84], 20, INK, { at: [187.5, 40], opacity: { 0: 0, 20: 100, 340: 100, 359: 0 } }),
    text('{{TEXT_2}}', [327, 72], 17, BRAND, { at: [187.5, 304], opacity: { 100: 0, 125: 100, 340: 100, 359: 0 } }),
  ],
};

/** Of a slider: its arrows point where it can go. */
export const sliderThumb: Animation = {
  width: 35,
  height: 35,
  frames: 120,
  layers: [
    shapes({}, disc([17.5, 17.5], 16.5, { fill: '#FFFFFF', stroke: BRAND, width: 2 })),
    ...([1, -1] as const).map((side) =>
      shapes(
        {
          at: {
            0: [17.5 + side * 5, 17.5],
            25: [17.5 + side * 9, 17.5],
            50: [17.5 + side * 5, 17.5],
            75: [17.5 + side * 9, 17.5],
            110: [17.5 + side * 5, 17.5],
          },
        },
        path(`M${-side * 1.5}-4L${side * 2.5} 0L${-side * 1.5} 4`, { stroke: BRAND, width: 2.25 }),
      ),
    ),
  ],
};

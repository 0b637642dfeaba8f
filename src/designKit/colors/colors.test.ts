import { getButtonLooks } from '#/designKit/button/buttonStyles';
import { getInk } from '#/designKit/styleThemes/ground';
import { ColorPalette, defaultTheme } from '#/designKit/styleThemes/themes';
import { ColorType } from '#/designKit/typography/FontType';
import { TEXT_COLORS } from '#/designKit/typography/getFonts';
import { Colors } from './Colors';
import { colorOfOpacity } from './colorOfOpacity';
import { getContrast } from './contrast';
import { Gradients } from './Gradients';

const { white, black, brand } = Colors.Primary;
const { background, grey100, grey700, highlight, selection, lightAmber, lightRed, lightRoyalBlue } = Colors.Supporting;

const { Black, Grey700, Brand, Blue, Positive, Negative, Increase, Decrease, Zephyr, CashBack } = ColorType;
const readingColors = [Black, Grey700, Brand, Blue, Positive, Negative, Increase, Decrease, Zephyr, CashBack].map(
  (type) => TEXT_COLORS[type],
);

// The one main gradient that starts bright is for shapes, not for text.
const { HighlightBranding: _forShapes, ...mainGradients } = Gradients.Main;
const { Laisee, ...benefitGradients } = Gradients.Benefit;
const { Td, ...depositGradients } = Gradients.Deposit;
const { TierPricingBasic, TierPricingAdvance, TierPricingPro, TierPricingElite } = Gradients.Investments;
const stopsOf = (...groups: Record<string, readonly string[]>[]) =>
  groups.flatMap((group) => Object.values(group).flat());

describe('text has a contrast of at least 4.5 to 1', () => {
  test.each<[string, readonly string[], readonly string[]]>([
    ['reading colours on light grounds', readingColors, [white, background, grey100, selection]],
    ['pills and call-outs', [black, grey700], [...Object.values(Colors.Label), lightAmber, lightRed, lightRoyalBlue]],
    ['ink on accents', [black], [highlight, Colors.State.attention, ...TierPricingBasic, ...Td, ...Laisee]],
    ['white on gradients', [white], stopsOf(mainGradients, benefitGradients, depositGradients, Gradients.Lending)],
    [
      'white on tiers and accounts',
      [white],
      [...TierPricingAdvance, ...TierPricingPro, ...TierPricingElite, ...Object.values(Colors.Accounts)],
    ],
    ['gradient texts', stopsOf(Gradients.Text), [white, background]],
    ['KivPlus on its fill', [white, Colors.KivPlus.kivPlus, ...Gradients.KivPlus.Stroke], Gradients.KivPlus.Fill],
    ['ink on KivPlus pills', [black], [...Gradients.KivPlus.Stroke, ...Gradients.KivPlus.BenefitsPill]],
    ['white on the KivPlus tag and the count badge', [white], [...Gradients.KivPlus.Tag, brand]],
    [
      'reading colours on KivPlus grounds',
      readingColors.map((color) => getInk(color, 'kivPlus')),
      [ColorPalette.kivPlus.background, ColorPalette.kivPlus.band, ColorPalette.kivPlus.surface],
    ],
    ...[
      getButtonLooks('light', 'light', defaultTheme).primary,
      getButtonLooks('light', 'light', defaultTheme).secondary,
      getButtonLooks('light', 'tinted', defaultTheme).secondary,
      getButtonLooks('dark', 'kivPlus', defaultTheme).primary,
    ].map(({ content, ground }): [string, string[], string[]] => [`a button in ${ground}`, [content], [ground]]),
    ...Object.entries(ColorPalette).map(([name, theme]): [string, string[], string[]] => [
      `the ${name} theme`,
      [theme.text, theme.secondaryText, theme.accent],
      [theme.background, theme.surface],
    ]),
  ])('%s', (_name, texts, grounds) => {
    const tooFaint = texts.flatMap((text) =>
      grounds.filter((ground) => getContrast(text, ground) < 4.5).map((ground) => `${text} on ${ground}`),
    );
    expect(tooFaint).toEqual([]);
  });

  test('measured as the accessibility guidelines do', () => {
    expect(getContrast('#000', '#fff')).toBeCloseTo(21);
    expect(getContrast('#fff', '#767676')).toBeCloseTo(4.54, 2);
  });
});

test.each([
  ['#0F1C24', 'rgba(15, 28, 36, 0.5)'],
  ['#fa0', 'rgba(255, 170, 0, 0.5)'],
  ['#0F1C2480', 'rgba(15, 28, 36, 0.5)'],
  ['rgba(1, 2, 3, 0.9)', 'rgba(1, 2, 3, 0.5)'],
  ['white', 'white'],
])('%s at half opacity is %s', (color, expected) => {
  expect(colorOfOpacity(color, 0.5)).toBe(expected);
});

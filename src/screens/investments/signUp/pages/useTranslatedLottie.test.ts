/*
 * Checks that texts with line breaks, quotation marks, backslashes or dollar patterns come through
 * the translation of the real animation unchanged. Each case would otherwise break the JSON or
 * alter the text.
 */
import tips from '#/assets/animations/eSignatureTips.json';
import { readLottieDocument } from '#/platform/lottie/readLottieDocument';
import { translateLottie } from './useTranslatedLottie';

it.each([
  ['a text over two lines', 'Sign here\nand there'],
  ['quotation marks and a backslash', 'Write "yes" \\ 「是」'],
  ['what a replacement would take for a pattern', 'Costs $& or $1'],
])('keeps the animation whole with %s', (_, text) => {
  const animation = readLottieDocument(tips);
  if (!animation) throw new Error('The animation cannot be played.');
  const { layers } = translateLottie(animation, { '{{TEXT_1}}': text, '{{TEXT_2}}': 'Two' });
  const words = layers
    .flatMap(({ t }) => (t ? (t as { d: { k: { s: { t: string } }[] } }).d.k : []))
    .map(({ s }) => s.t);
  // Other texts in the animation and their order do not matter, just that both replacements are
  // present.
  expect(words).toEqual(expect.arrayContaining([text, 'Two']));
});

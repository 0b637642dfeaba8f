/*
 * Renders ProgressItemBadge from one base step with a small change per case, and checks exactly
 * which texts appear. A separate test covers the tick, which has a name but no visible text.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { ProgressItemBadge } from './ProgressItemBadge';

const step = { denomination: 'hkd', amount: 50, earned: false, dimmed: false, isNext: false } as const;

test.each([
  ['an earned reward', { earned: true }, ['50', 'HKD', 'Got it']],
  ['one that is out of reach', { earned: true, dimmed: true }, ['50', 'HKD']],
  ['the next one', { isNext: true }, ['Next', '50', 'HKD']],
  ['the next miles', { denomination: 'miles', amount: '1000', isNext: true }, ['Next']],
  ['a step without a reward', { amount: '0', isNext: true }, ['Next']],
  ['an earned step without a reward', { amount: null, earned: true, dimmed: true, isNext: true }, []],
  ['a scratch card', { denomination: 'scratchCard', amount: null, earned: true }, ['Got it']],
] as const)('%s', async (_case, change, texts) => {
  await renderWithApp(<ProgressItemBadge {...step} {...change} caption="Got it" nextText="Next" />);
  // The count catches texts that should not be there. A reward out of reach must give two matches,
  // 50 and HKD; a third would mean that a caption had slipped in.
  expect(screen.queryAllByText(/Got it|Next|50|HKD/)).toHaveLength(texts.length);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a step that pays nothing says that it is done', async () => {
  await renderWithApp(<ProgressItemBadge {...step} amount={null} earned caption="Got it" nextText="Next" />);
  // The wording is the icon's accessible name, so a search by text would not find it.
  expect(screen.getByRole('img', { name: 'Completed' })).toBeOnTheScreen();
});

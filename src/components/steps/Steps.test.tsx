import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { Steps } from './Steps';

it('numbers steps of the same title and fills their placeholders', async () => {
  const step = { title: 'Get {amount}', content: 'Paid as **{amount}**' };
  await renderWithApp(<Steps ordered items={[step, step]} stringsToInterpolate={{ amount: '$200' }} />);
  expect(screen.getAllByText('Get $200')).toHaveLength(2);
  expect(screen.getAllByText('Paid as $200')).toHaveLength(2);
  expect(screen.getByText('2')).toBeOnTheScreen();
});

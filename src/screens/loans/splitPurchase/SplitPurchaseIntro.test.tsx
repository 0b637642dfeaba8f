/*
 * Renders the introduction without setting up any flag and expects the names of both documents, as
 * worded for the flag being off.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { SplitPurchaseIntro } from './SplitPurchaseIntro';

test('key facts and terms can both be read while their flag is off', async () => {
  await renderWithApp(<SplitPurchaseIntro onNextPress={jest.fn()} />);
  expect(screen.getByText('split purchase Key Facts Statement')).toBeOnTheScreen();
  expect(screen.getByText('split purchase terms')).toBeOnTheScreen();
});

/*
 * Checks which colours a card hands to its gradient, and that a disabled card ignores presses.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { renderWithApp } from '#testing/renderWithApp';
import { Card } from './Card';
import type { GradientProps } from './Gradient';

// Jest lifts this call above the imports, so the factory has to fetch `View` for itself.
jest.mock('expo-linear-gradient', () => {
  const { View } = jest.requireActual('react-native');
  // Passing the props on to a plain view lets the test read `colors` from it.
  return { LinearGradient: (props: object) => <View testID="gradient" {...props} /> };
});

// Names are looked up across several groups of `Gradients`, while a pair of colours is used as it
// stands.
it.each<[GradientProps['gradient'], GradientColors]>([
  ['Credit', Gradients.Main.Credit],
  ['Laisee', Gradients.Benefit.Laisee],
  ['T5PinkOrange', Gradients.Text.T5PinkOrange],
  [
    ['#111111', '#222222'],
    ['#111111', '#222222'],
  ],
])('fills a card with the gradient %s', async (gradient, colors) => {
  await renderWithApp(<Card gradient={gradient} />);
  expect(screen.getByTestId('gradient').props.colors).toEqual(colors);
});

// The card is found by its role in both cases, so a disabled one must still present itself as a
// button.
it.each([
  [false, 1],
  [true, 0],
])('takes a press unless disabled (%s)', async (disabled, calls) => {
  const onPress = jest.fn();
  await renderWithApp(<Card onPress={onPress} disabled={disabled} />);
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

/*
 * Renders an amount once per row and checks both its full text and its colour, so that sign,
 * rounding and colour rules are tested together.
 */
import { screen } from '@testing-library/react-native';
import { Colors } from '#/designKit/colors/Colors';
import { renderWithApp } from '#testing/renderWithApp';
import { Amount, type AmountProps } from './Amount';

const { black, white } = Colors.Primary;

// Each row holds props, expected text and expected colour. The pair of 50s shows that only a
// positive amount turns green, and -0.001 that a figure rounded to 0.00 loses its minus.
test.each<[AmountProps, string, string]>([
  [{ amount: -50, signType: 'plus', showColor: true }, '-50.00 HKD', black],
  [{ amount: 50, signType: 'plus', showColor: true }, '+50.00 HKD', Colors.State.positive],
  [{ amount: -1250.5, fontSize: 'l' }, '-1,250.50 HKD', black],
  [{ amount: -50, signType: 'never' }, '50.00 HKD', black],
  [{ amount: -0.001, signType: 'all' }, '0.00 HKD', black],
  [{ amount: '***', signType: 'all', showColor: true }, '*** HKD', black],
  [{ amount: undefined }, '-- HKD', black],
  [{ amount: 10000, currencyLabel: '', forcedDecimalPlaces: 0, showColor: true, theme: 'dark' }, '10,000', white],
  [
    { amount: -0.125, currencyLabel: 'shares', amountFormatter: String, isDisabled: true },
    '-0.125 shares',
    Colors.Supporting.grey700,
  ],
])('%j reads %p', async (props, text, color) => {
  // The props come after the default label, so a row can replace it, even with an empty one.
  await renderWithApp(<Amount currencyLabel="HKD" testID="amount" {...props} />);
  expect(screen.getByTestId('amount')).toHaveTextContent(text);
  expect(screen.getByTestId('amount')).toHaveStyle({ color });
});

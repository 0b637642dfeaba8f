/*
 * Checks that the card exposes its direction as an accessible label, since the arrow or dash alone
 * carries no words.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { ChartType } from '../chart/ChartType';
import { TradingSignalIndicatorCard } from './TradingSignalIndicatorCard';

// One case for each branch: below zero, above zero, and no score.
test.each([
  [-8, 'Points down'],
  [8, 'Points up'],
  [null, 'No clear direction'],
])('a signal of %s is read out with its direction', async (score, direction) => {
  await renderWithApp(<TradingSignalIndicatorCard horizon={ChartType.ThreeMonths} score={score} />);
  expect(screen.getByLabelText(direction)).toBeOnTheScreen();
});

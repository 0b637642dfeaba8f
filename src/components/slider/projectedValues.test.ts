/*
 * Checks which amounts a slider stops at, and how amounts and positions are turned into each
 * other. Logged errors are caught by a spy, as some cases cause them on purpose.
 */
import { Journey, Logger, Squad } from '#/core/log/Logger';
import {
  generateSliderProjectedValues,
  getProjectedValueFromSliderValue,
  getSliderValueFromProjectedValue,
} from './projectedValues';

const loggerContext = { squad: Squad.FEAS, journey: Journey.SHARED };
const logError = jest.spyOn(Logger, 'error').mockImplementation(() => {});

// In the second row 0 and 10 fall below the minimum, and the ends 15 and 42 are added to 20, 30
// and 40. The last row's step of 0 is passed over, which leaves the ends.
test.each([
  [
    10,
    100,
    [
      [10, 30, 10],
      [30, 100, 35],
    ],
    [10, 20, 30, 65, 100],
  ],
  [
    15,
    42,
    [
      [0, 100, 10],
      [100, 200, 50],
    ],
    [15, 20, 30, 40, 42],
  ],
  [
    50,
    200,
    [
      [50, 99, 20],
      [100, 200, 50],
    ],
    [50, 70, 90, 100, 150, 200],
  ],
  [0, 0.4, [[0, 0.4, 0.1]], [0, 0.1, 0.2, 0.3, 0.4]],
  [1, 5, [[1, 5, 0]], [1, 5]],
] as const)('the stops from %d to %d', (min, max, bands, values) => {
  const stepConfigs = bands.map(([from, to, step]) => ({ min: from, max: to, step }));
  expect(generateSliderProjectedValues({ min, max, stepConfigs, loggerContext })).toEqual(values);
});

// 34 is 14 from 20 and 16 from 50; 36 is the other way round.
test('amounts and positions off the stops go to the nearest', () => {
  const values = [10, 20, 50];
  expect([0, 34, 36].map((amount) => getSliderValueFromProjectedValue(amount, values))).toEqual([0, 1, 2]);
  logError.mockClear();
  expect([-1, 1, 3].map((position) => getProjectedValueFromSliderValue(position, values, loggerContext))).toEqual([
    10, 20, 50,
  ]);
  // Position 1 is in the list, so only -1 and 3 are logged.
  expect(logError).toHaveBeenCalledTimes(2);
});

import { ChartType } from './ChartType';
import { mapChartTypeHistoricalToInputVariables, mapChartTypeIntradayToInputVariables } from './chartVariables';

const HK = '00005.HK';
const US = 'ORRL.O';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['during the session', HK, '2026-03-18T02:00:00.000Z', '2026-03-18T01:00:00.000Z', '2026-03-18T02:00:00.000Z'],
  ['after the session', HK, '2026-03-18T09:00:00.000Z', '2026-03-18T01:00:00.000Z', '2026-03-18T08:10:00.000Z'],
  ['on a Monday before it', HK, '2026-03-16T00:30:00.000Z', '2026-03-13T01:00:00.000Z', '2026-03-13T08:10:00.000Z'],
  ['on a Saturday', US, '2026-03-14T02:00:00.000Z', '2026-03-13T12:50:00.000Z', '2026-03-13T20:10:00.000Z'],
  ['on a Sunday', US, '2026-03-15T12:00:00.000Z', '2026-03-13T12:50:00.000Z', '2026-03-13T20:10:00.000Z'],
  ['in winter', US, '2026-01-14T15:00:00.000Z', '2026-01-14T13:50:00.000Z', '2026-01-14T15:00:00.000Z'],
])('asks for the latest session %s (%s)', (_, ric, now, datetimeFrom, datetimeTo) => {
  jest.setSystemTime(new Date(now));
  expect(mapChartTypeIntradayToInputVariables(ChartType.OneDay, ric)).toStrictEqual({
    ric,
    datetimeFrom,
    datetimeTo,
    interval: 'FIVE_MINUTES',
  });
});

it('asks for a week and a day at a time of day that the market has', () => {
  jest.setSystemTime(new Date('2026-03-18T14:30:00.000Z'));
  expect(mapChartTypeIntradayToInputVariables(ChartType.OneWeek, US)).toStrictEqual({
    ric: US,
    datetimeFrom: '2026-03-10T09:30:00.000Z',
    datetimeTo: '2026-03-18T14:30:00.000Z',
    interval: 'FIFTEEN_MINUTES',
  });
});

it.each([
  [ChartType.OneMonth, { dateFrom: '2026-02-28', interval: 'DAILY' }],
  [ChartType.TwoYears, { dateFrom: '2024-03-31', interval: 'DAILY' }],
  [ChartType.FiveYears, { dateFrom: '2021-03-31', interval: 'MONTHLY' }],
  [ChartType.OneDay, undefined],
])('looks back over %s by days that exist', (chartType, variables) => {
  jest.setSystemTime(new Date('2026-03-31T12:00:00.000Z'));
  expect(mapChartTypeHistoricalToInputVariables(chartType)).toStrictEqual(variables);
});

/*
 * Pins down how returns.ts treats missing and zero figures: a zero is dropped for one month and
 * for a calendar year but kept for an annualised period.
 */
import { type FundPeriod, getCalendarReturns, getPeriodReturn, type Performances, type Ratios } from './returns';

/**
 * Only the fields under test are filled in, hence the casts. The absent sixMonths stands for a
 * period without a figure.
 */
const performances = { oneMonth: 0, oneYear: 12.5, yearlyReturns: { 2024: 3.1, 2023: 0 } } as unknown as Performances;
const ratios = { threeYears: { annualizedReturn: 0.1234 }, fiveYears: { annualizedReturn: 0 } } as Ratios;

test.each<[FundPeriod, number | undefined]>([
  ['oneMonth', undefined],
  ['sixMonths', undefined],
  ['oneYear', 12.5],
  ['threeYears', 12.34],
  ['fiveYears', 0],
])('the return over %s is %p', (period, expected) => {
  expect(getPeriodReturn(period, performances, ratios)).toBe(expected);
});

test('the five full years before this one, of which 0 counts as missing', () => {
  expect(getCalendarReturns(performances, 2025)).toEqual([
    { year: '2024', value: 3.1 },
    { year: '2023', value: undefined },
    { year: '2022', value: undefined },
    { year: '2021', value: undefined },
    { year: '2020', value: undefined },
  ]);
});

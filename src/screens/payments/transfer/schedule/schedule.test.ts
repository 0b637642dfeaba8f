import { useTranslation } from '#/core/texts/useTranslation';
import { renderHookWithApp } from '#testing/renderWithApp';
import { changeSchedule } from './schedule';
import { getRuleFrequencyDescription } from './scheduleTexts';

test.each([
  ['2027-01-31', 'MONTHLY', 'It’s sent on the last day of each month.'],
  ['2028-02-28', 'MONTHLY', 'It’s sent on day 28 of each month.'],
  ['2027-03-15', 'YEARLY', 'It’s sent on 15 March each year.'],
  ['2027-04-30', 'YEARLY', 'It’s sent on the last day of April each year.'],
  ['2027-01-02T16:30:00Z', 'WEEKLY', 'It’s sent every Sunday.'],
  [undefined, 'WEEKLY', ''],
])('from %s, %s', async (date, frequency, expected) => {
  const { result } = await renderHookWithApp(useTranslation);
  expect(getRuleFrequencyDescription(result.current, date, frequency)).toBe(expected);
});

test('an end goes when the start passes it or the payment stops repeating, and today means now', () => {
  const recurringEndCondition = { type: 'END_DATE', date: '2027-03-20' } as const;
  const schedule = { dateToTransfer: '2027-03-10', frequency: 'WEEKLY', recurringEndCondition } as const;
  const change = (changed: object) => changeSchedule(schedule, changed, '2027-03-01');

  expect(change({ dateToTransfer: '2027-03-21' }).recurringEndCondition).toBeUndefined();
  expect(change({ frequency: undefined })).toEqual({ dateToTransfer: '2027-03-10' });
  expect(change({ dateToTransfer: '2027-03-01' })).toEqual({ frequency: 'WEEKLY', recurringEndCondition });
});

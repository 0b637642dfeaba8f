import { useTranslation } from '#/core/texts/useTranslation';
import { renderHookWithApp } from '#testing/renderWithApp';
import { asFirstDay, changeSchedule, moveEndAlong } from './schedule';
import { getRuleFrequencyDescription } from './scheduleTexts';

test.each([
  ['2027-01-31', 'MONTHLY', 'It’s sent on the last day of each month.'],
  ['2028-02-28', 'MONTHLY', 'It’s sent on day 28 of each month.'],
  ['2027-01-30', 'MONTHLY', 'It’s sent on day 30 of each month, or the last day of a shorter one.'],
  ['2027-03-15', 'YEARLY', 'It’s sent on 15 March each year.'],
  ['2027-04-30', 'YEARLY', 'It’s sent on the last day of April each year.'],
  ['2027-01-02T16:30:00Z', 'WEEKLY', 'It’s sent every Sunday.'],
  [undefined, 'WEEKLY', ''],
])('from %s, %s', async (date, frequency, expected) => {
  const { result } = await renderHookWithApp(useTranslation);
  expect(getRuleFrequencyDescription(result.current, date, frequency)).toBe(expected);
});

test('an end moves with a start that passes it, goes when the payment stops repeating, and today means now', () => {
  const recurringEndCondition = { type: 'END_DATE', date: '2027-03-20' } as const;
  const schedule = { dateToTransfer: '2027-03-10', frequency: 'WEEKLY', recurringEndCondition } as const;
  const change = (changed: object) => changeSchedule(schedule, changed, '2027-03-01');

  expect(change({ dateToTransfer: '2027-03-20' }).recurringEndCondition?.date).toBe('2027-03-20');
  expect(change({ dateToTransfer: '2027-03-21' }).recurringEndCondition?.date).toBe('2027-03-31');
  expect(change({ frequency: undefined })).toEqual({ dateToTransfer: '2027-03-10' });
  expect(change({ dateToTransfer: '2027-03-01' })).toEqual({ frequency: 'WEEKLY', recurringEndCondition });
});

test.each([
  ['WEEKLY', '2027-02-01', '2027-02-08', '2027-03-01', '2027-03-08'],
  // Both days are paid, though March is longer than February.
  ['MONTHLY', '2027-02-01', '2027-03-01', '2027-04-01', '2027-05-01'],
  ['MONTHLY', '2027-02-01', '2027-03-01', '2027-03-01', '2027-03-01'],
  ['MONTHLY', '2027-05-07', '2027-06-07', '2027-06-30', '2027-07-31'],
])('%s from %s to %s, moved to %s, ends on %s', (frequency, from, end, to, moved) => {
  expect(moveEndAlong(end, from, to, frequency)).toBe(moved);
});

test.each([
  { given: 'for now', again: undefined, isSame: true },
  { given: 'for now, and again for a later day', again: '2027-03-05', isSame: false },
  { given: 'for the next day', day: '2027-03-02', again: undefined, isSame: true },
  { given: 'for a later day, and again for that day', day: '2027-03-05', again: '2027-03-05', isSame: true },
  { given: 'for a later day, and again for now', day: '2027-03-05', again: undefined, isSame: false },
])('an order $given is the same after midnight: $isSame', ({ day, again, isSame }) => {
  const identify = asFirstDay();
  jest.useFakeTimers({ now: Date.parse('2027-03-01T23:59:00+08:00') });
  const before = identify(day, {}, 0);
  jest.setSystemTime(Date.parse('2027-03-02T00:01:00+08:00'));
  expect([0, 1].map((daysAgo) => identify(again, {}, daysAgo)).includes(before)).toBe(isSame);
  jest.useRealTimers();
});

/*
 * Checks the date labels and named formats in both languages against a fixed clock. Each test
 * starts in English and switches to Chinese where it needs to, through the one locale that
 * `Dayjsi18n` holds.
 */
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { Dayjsi18n } from './Dayjsi18n';

beforeEach(() => {
  // Still Sunday the 14th in New York.
  jest.useFakeTimers({ now: Date.parse('2027-03-15T07:00:00+08:00') });
  // The locale outlives a test, so without this the Chinese set by one would leak into the next.
  Dayjsi18n.setLocale('en-US');
});
afterEach(() => jest.useRealTimers());

// 16:00 UTC on the 15th is already midnight of the 16th in Hong Kong, hence "Tomorrow". The 21st
// is six days ahead and still "Next Sunday", while the 22nd is seven days ahead and gets its plain
// weekday.
test.each([
  ['2027-03-15T23:59', undefined, '15 Mar, Today', '3月15日 今日'],
  ['2027-03-14T23:59', undefined, '14 Mar, Yesterday', '3月14日 昨日'],
  ['2027-03-15T16:00:00Z', undefined, '16 Mar, Tomorrow', '3月16日 明日'],
  ['2027-03-21', undefined, '21 Mar, Next Sunday', '3月21日 下一個星期日'],
  ['2027-03-22', undefined, '22 Mar, Monday', '3月22日 星期一'],
  ['2024-02-29', undefined, '29 Feb 2024, Thursday', '2024年2月29日 星期四'],
  ['2027-03-15', 'Payment', 'Now', '即時'],
  ['2027-03-14T09:49', 'Payment', '14 Mar 2027', '2027年3月14日'],
  ['2027-03-15', 'SubAccountGoal', '15 Mar 2027, Today', '2027年3月15日 今日'],
  ['2027-03-15T06:05', 'Notification', '06:05', '06:05'],
  ['2027-03-16T06:05', 'Notification', '16 Mar, 06:05', '3月16日 06:05'],
  ['soon', undefined, '--', '--'],
] as const)('%s as %s is labelled %p', (date, kind, english, chinese) => {
  expect(Dayjsi18n.getCalendarDate(date, kind)).toBe(english);
  Dayjsi18n.setLocale('zh-Hant');
  expect(Dayjsi18n.getCalendarDate(date, kind)).toBe(chinese);
});

test('named formats and long-date tokens follow the language', () => {
  const date = toHongKongTime('2027-02-22T00:30');
  // The second call has no date, so it takes the month of the fixed clock, not February.
  expect([Dayjsi18n.getLocalisedFormat('day', date), Dayjsi18n.getLocalisedFormat('fullMonthYear')]).toEqual([
    '22nd',
    'March 2027',
  ]);
  Dayjsi18n.setLocale('zh-Hant');
  expect(Dayjsi18n.getLocalisedFormat('timeDayMonthYear', date)).toBe('2027年2月22日 00:30');
  // This formats through the date library itself, so it shows that `setLocale` changes the
  // library's locale too.
  expect(toHongKongTime(date).format('LT dddd')).toBe('2027年2月22日 星期一');
});

test('content strings replace names and words, and are never read as patterns', () => {
  // The brackets are removed from the content string, and the whole is then written as literal
  // text, so the "D" of "Day" does not become a day number.
  Dayjsi18n.setLocale('en-US', {
    'calendar.monthShort.march': { 'en-US': 'Mrz' },
    'calendar.relativeUnit.today': { 'en-US': '[Same] Day' },
  });
  expect(Dayjsi18n.getCalendarDate('2027-03-15')).toBe('15 Mrz, Same Day');
});

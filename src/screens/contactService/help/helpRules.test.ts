/*
 * Pins down small rules behind the help, chat and call screens: how guides are grouped, how
 * message times are worded, how flags are read from config items and how call time is formatted.
 */
import { formatDisplayTime } from '../calls/callTime';
import { getBooleanValueFromConfigItem } from '../chat/state/configItems';
import { groupHelpCentreItems, toFeatureItem } from './articles/featureItems';
import { getDisplayTimeFromDate } from './conversations/conversationRules';

test('guides are grouped by category as they first occur, in rows of two', () => {
  const items = [...'ABACABA'].map((category, index) => ({ ...toFeatureItem(null), category, slug: String(index) }));
  const shape = groupHelpCentreItems(items).map(({ key, data }) => [
    key,
    ...data.map((row) => row.map(({ slug }) => slug).join('')),
  ]);
  // A occurs at 0, 2, 4 and 6 and fills two rows; B at 1 and 5 fills one; C at 3 is left alone in
  // its row.
  expect(shape).toEqual([
    ['A', '02', '46'],
    ['B', '15'],
    ['C', '3'],
  ]);
});

// The callback's text takes over at exactly 24 hours: 1439 minutes still read as a day ago, 1440
// do not.
test.each([
  // Written since the row has read its clock.
  [-0.5, 'en-US', 'a few seconds ago'],
  [180, 'en-US', '3 hours ago'],
  [180, 'zh-Hant', '3 小時前'],
  [24 * 60 - 1, 'en-US', 'a day ago'],
  [24 * 60, 'en-US', 'the day'],
] as const)('a message from %i minutes ago, in %s', (minutes, locale, text) => {
  const date = new Date(Date.now() - minutes * 60_000).toISOString();
  expect(getDisplayTimeFromDate(date, locale, () => 'the day')).toBe(text);
});

// An item that is not BOOLEAN yields the fallback, even when its value reads false.
test.each([
  ['BOOLEAN', 'false', true, false],
  ['BOOLEAN', 'true', false, true],
  ['BOOLEAN', 'TRUE', false, false],
  ['STRING', 'false', true, true],
])('a %s item "%s" with the fallback %p is %p', (type, value, fallback, result) => {
  expect(getBooleanValueFromConfigItem({ type, key: 'open', value }, 'open', fallback)).toBe(result);
});

test('the call timer shows hours from the first on', () => {
  // 3725 is 3600 + 120 + 5, hence 01:02:05.
  expect([3599, 3600, 3725].map(formatDisplayTime)).toEqual(['59:59', '01:00:00', '01:02:05']);
});

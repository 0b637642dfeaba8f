/*
 * Checks the label that a campaign's countdown shows, from the dates through the days left to the
 * text key. The end is exclusive: at exactly `END` the campaign already reads as completed.
 * Without a start it reads as the last day.
 */
import { getCampaignDaysLeft, getDayCounterLabel } from './campaignDays';

const START = '2026-03-01T00:00:00+08:00';
const END = '2026-04-01T00:00:00+08:00';

test.each([
  [START, '2026-03-29T09:00:00+08:00', 'daysLeftLabel'],
  [START, '2026-03-30T23:59:00+08:00', '1dayLeftLabel'],
  [START, '2026-03-31T23:59:00+08:00', 'lastDayLabel'],
  [START, END, 'completedLabel'],
  [START, '2026-04-01T09:00:00+08:00', 'completedLabel'],
  [null, '2026-03-10T09:00:00+08:00', 'lastDayLabel'],
])('a campaign from %s reads at %s: %s', (start, now, label) => {
  expect(getDayCounterLabel(getCampaignDaysLeft(start, END, now))).toBe(label);
});
